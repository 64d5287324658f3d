/*
 * Connects the tracking commands to the controllers that report to the servers, and defines three
 * of these controllers. A command carries its arguments to one controller method, which fills a
 * request record and hands it to TrackToMaster. Start-up steps take a longer way: their controller
 * first stores the step in StartupTrackingModel, which fires the update signal.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Frame.Tracking.Funnel;

public sealed class AbSplitTrackingController() : AbstractMasterTrackingController("ABSplit", "/mobile/mobilemaster/ab-split")
{
    /// <summary>
    /// Both arguments are strings and the command passes them by position, so swapping them would
    /// compile and mix up id and group.
    /// </summary>
    public void TrackAbSplit(string testId, string testGroup)
    {
        Log.Info($"Track ab-split: {testId} {testGroup}");
        TrackToMaster(new MobileMasterTrackAbSplitRequestVO { testId = testId, testGroup = testGroup });
    }
}

public sealed class IdfaOsOptinTrackingController(IAccountModelDataProvider account)
    : AbstractMasterTrackingController("IdfaOsOptin", "/mobile/mobilemaster/idfa-os-optin")
{
    /// <summary>
    /// The session token is read at the moment of the call, not when the controller is created.
    /// </summary>
    public void TrackIdfaOsOptin(IdfaOSOptinAction action) =>
        TrackToMaster(
            new MobileMasterTrackIdfaOsOptinRequestVO { action = action.ToString(), mid = account.GetMasterSessionToken() });
}

public sealed class IdfaPermissionChangeTrackingController()
    : AbstractMasterTrackingController("IdfaPermissionChange", "/mobile/mobilemaster/tracking-permission-change")
{
    public void TrackIdfaPermissionChange(IdfaPermissionChange status) =>
        TrackToMaster(new MobileMasterTrackPermissionChangeRequestVO { askForPermission = status.ToString() });
}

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

    /// <summary>
    /// Only StartupTrackingController gets the setters, so other classes can read the step but
    /// cannot change it without reporting it.
    /// </summary>
    protected override void BindModels() => Model<StartupTrackingModel>()
        .As<IStartupTrackingModelDataProvider>().As<IStartupTrackingModelSetters>(onlyFor: typeof(StartupTrackingController));
}
