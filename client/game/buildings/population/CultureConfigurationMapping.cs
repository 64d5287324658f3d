using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Tutorial.Backend;

namespace Tessary.Client.Game.Buildings.Population;

public sealed class CultureConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<CultureUpdatedSignal>().FiredBy<CultureModel>();

    protected override void BindModels() => Model<CultureModel>()
        .As<ICultureModelDataProvider>()
        .As<ICultureModelSetters>(
            typeof(CityResourcesController), typeof(PopulationStartupParser), typeof(FakeResourcesController));
}
