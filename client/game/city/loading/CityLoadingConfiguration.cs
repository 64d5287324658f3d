namespace Tessary.Client.Game.City.Loading;

[Place(49)]
public sealed class CityLoadingConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<CityScenesLoadingFinishedSignal>().FiredBy<CityLoadingModel>();

    protected override void BindModels() => Model<CityLoadingModel>().As<ICityLoadingDataProvider>().As<ICityLoadingSetter>();
}
