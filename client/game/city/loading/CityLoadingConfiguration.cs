namespace Tessary.Client.Game.City.Loading;

public sealed class CityLoadingConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<CityScenesLoadingFinishedSignal>().FiredBy<CityLoadingModel>();

    protected override void BindModels() => Model<CityLoadingModel>().As<ICityLoadingDataProvider>().As<ICityLoadingSetter>();
}
