/*
 * Binds the models for building sets and their overviews. Two of them are filled from static data
 * by their own controllers; SetOverviewsDataProvider has no such filler and only serves readers.
 */
using Tessary.Client.Game.Trade.Sets.Overviews;

namespace Tessary.Client.Game.Trade.Sets;

[Place(51)]
public sealed class SetBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<SetBuildingsModel>().As<ISetBuildingsDataProvider>().As<ISetBuildingsModelSetter>()
            .FilledBy<SetBuildingsConfigStaticDataController>();
        Model<SetOverviewsModel>().As<ISetOverviewsModelGetter>().As<ISetOverviewsModelSetter>()
            .FilledBy<SetOverviewsStaticDataController>();
        Model<SetOverviewsDataProvider>().As<ISetOverviewsDataProvider>();
    }
}
