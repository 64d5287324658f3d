/*
 * Registers RelicsModel as the source of both relic signals and binds it to separate interfaces
 * for reading and writing, the latter with the two types listed for it. RelicBoostsProvider is
 * bound through its query interface.
 */
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<RelicsModelUpdatedSignal>().FiredBy<RelicsModel>();
        Signal<RelicBoostsModelUpdatedSignal>().FiredBy<RelicsModel>();
    }

    protected override void BindModels()
    {
        Model<RelicsModel>()
            .As<IRelicsModelDataProvider>()
            .As<IRelicsModelSetters>(typeof(CityResourcesController), typeof(RelicsStartupParser));
        Model<RelicBoostsProvider>().As<IRelicBoostsProvider>();
    }
}
