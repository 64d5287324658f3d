/*
 * Binds CityLoadingModel under both its reading and its writing interface, and declares it as the
 * source of the finished signal.
 */
namespace Tessary.Client.Core.Frame.LoadingScreen;

public sealed class CityLoadingConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<CityScenesLoadingFinishedSignal>().FiredBy<CityLoadingModel>();

    protected override void BindModels() => Model<CityLoadingModel>().As<ICityLoadingDataProvider>().As<ICityLoadingSetter>();
}
