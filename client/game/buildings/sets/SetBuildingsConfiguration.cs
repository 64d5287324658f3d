/*
 * Binds the models for building sets and set overviews to their interfaces, and names the
 * controllers that fill them from static data. Each controller converts its rows to domain objects
 * and passes them on through a setter interface, while consumers read through a separate
 * interface.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Sets;

public sealed class SetBuildingsConfigStaticDataController(ISetBuildingsModelSetter sets)
    : StaticDataController<BuildingSetVO>(StaticDataConfiguration.SET_BUILDINGS)
{
    protected override void SetConfigModelInternal(List<BuildingSetVO> rows) =>
        sets.SetBuildingSets(rows.ConvertAll(IBuildingSet (row) => new BuildingSet(row)));
}

public sealed class SetOverviewsStaticDataController(ISetOverviewsModelSetter overviews)
    : StaticDataController<SetOverviewVO>(StaticDataConfiguration.SET_OVERVIEWS)
{
    /// <summary>
    /// SetOverviewsModel adds these to what it already holds and keeps the first overview of a
    /// repeated set id, whereas the list of building sets is replaced as a whole.
    /// </summary>
    protected override void SetConfigModelInternal(List<SetOverviewVO> rows) =>
        overviews.SetBuildingSets(rows.ConvertAll(row => new SetOverview(row)));
}

public sealed class SetBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<SetBuildingsModel>().As<ISetBuildingsDataProvider>().As<ISetBuildingsModelSetter>()
            .FilledBy<SetBuildingsConfigStaticDataController>();
        Model<SetOverviewsModel>().As<ISetOverviewsModelGetter>().As<ISetOverviewsModelSetter>()
            .FilledBy<SetOverviewsStaticDataController>();
        // Needs no FilledBy, because it holds no rows and works out its answers from other
        // providers.
        Model<SetOverviewsDataProvider>().As<ISetOverviewsDataProvider>();
    }
}
