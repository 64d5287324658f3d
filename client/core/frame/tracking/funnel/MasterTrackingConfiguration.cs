namespace Tessary.Client.Core.Frame.Tracking.Funnel;

[Place(22)]
public sealed class MasterTrackingConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<StartupTrackingStepUpdatedSignal>().FiredBy<StartupTrackingModel>();

    protected override void BindCommands()
    {
        Command<TrackStartupStepCommand>().To((StartupTrackingController c) => c.TrackStep);
        Command<TrackIdfaOsOptinCommand>().To((IdfaOsOptinTrackingController c) => c.TrackIdfaOsOptin);
        Command<TrackIdfaPermissionChangeCommand>().To((IdfaPermissionChangeTrackingController c) => c.TrackIdfaPermissionChange);
        Command<TrackAbSplitCommand>().To((AbSplitTrackingController c) => c.TrackAbSplit);
    }

    protected override void BindModels() => Model<StartupTrackingModel>()
        .As<IStartupTrackingModelDataProvider>().As<IStartupTrackingModelSetters>(onlyFor: typeof(StartupTrackingController));
}
