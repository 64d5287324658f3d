namespace Tessary.Client.Core.Frame.LoadingScreen;

public sealed class LoadingScreenConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<LoadingHintsLoadedSignal>().FiredBy<LoadingHintsModel>();

    protected override void BindModels() => Model<LoadingHintsModel>()
        .As<ILoadingHintsModelDataProvider>().As<ILoadingHintsModelSetter>().FilledBy<LoadingHintsStaticDataController>();
}
