namespace Tessary.Client.Core.Frame.LoadingScreen;

[Place(138)]
public sealed class LoadingScreenConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<LoadingHintsLoadedSignal>().FiredBy<LoadingHintsModel>();

    protected override void BindModels() => Model<LoadingHintsModel>()
        .As<ILoadingHintsModelDataProvider>().As<ILoadingHintsModelSetter>().FilledBy<LoadingHintsStaticDataController>();
}
