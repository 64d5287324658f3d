using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Tracking.CrashReports;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using static Tessary.Client.Core.Phones.Transparency.AppTrackingTransparencyStatus;

namespace Tessary.Client.Core.Phones.Transparency;

public sealed class AppTrackingTransparencyStatusEvent(
    AppTrackingTransparencyStatus status, bool promptWasShown, bool isInitialValue) : CustomEvent(
    "AppTrackingTransparencyStatus",
    ("status", status.ToString()), ("promptWasShown", promptWasShown), ("isInitialValue", isInitialValue));

public interface IAppTrackingTransparencyGameCallbacks
{
    void OnRequestTrackingAuthorizationResponded(AppTrackingTransparencyStatus status);
}

/// <summary>Shows the system's tracking prompt if the player has not decided yet, and reports the decision.</summary>
public sealed class AppTrackingTransparencyController(
    IAppTrackingTransparencyService service,
    IAppTrackingTransparencyDataProvider model,
    IAppTrackingTransparencyManipulator manipulator,
    IPlatformDataProvider platform,
    AppTrackingTransparencyClosedSignal.Trigger closed,
    AppTrackingTransparencyOpeningFailedSignal.Trigger openingFailed,
    TrackIdfaOsOptinCommand trackOptIn,
    TrackIdfaPermissionChangeCommand trackPermissionChange)
    : QuorController, IAppTrackingTransparencyGameCallbacks, IInitializable
{
    // This code is not in the constructor, because a changed tracking permission is reported to the selected login server. When
    // the constructor runs, the player's last server is not selected yet.
    public void Initialize()
    {
        if (platform.GetRuntimePlatform() == RuntimePlatform.IPhone)
            HandleTrackingAuthorizationChanged();
    }

    /// <summary>
    /// Shows the tracking prompt if the player has not decided yet. After the player's answer,
    /// <see cref="AppTrackingTransparencyClosedSignal"/> fires. If the prompt is not shown,
    /// <see cref="AppTrackingTransparencyOpeningFailedSignal"/> fires.
    /// </summary>
    public void RequestTrackingAuthorization()
    {
        ErrorTracking.Log("Attempting to request App Tracking authorization");
        var status = model.GetTrackingAuthorizationStatus();
        if (status == NotDetermined)
        {
            trackOptIn.Execute(IdfaOSOptinAction.shown);
            manipulator.SetTrackingAuthorizationShown();
            service.RequestTrackingAuthorization();
            return;
        }

        if (status == Denied && !model.WasTrackingAuthorizationShown())
        {
            ErrorTracking.Log($"TrackingAuthorization was suppressed alias \"{status}\"");
            trackOptIn.Execute(IdfaOSOptinAction.suppressed);
            manipulator.SetLastKnownAppTrackingStatus(status);
            TrackStatus(status, promptWasShown: false, isInitialValue: true);
        }

        openingFailed.Fire();
    }

    public void OnRequestTrackingAuthorizationResponded(AppTrackingTransparencyStatus status)
    {
        ErrorTracking.Log($"TrackingAuthorization updated to \"{status}\"");
        TrackStatus(status, promptWasShown: true, isInitialValue: true);
        if (status is Authorized or Denied)
        {
            trackOptIn.Execute(status == Authorized ? IdfaOSOptinAction.accept : IdfaOSOptinAction.decline);
            manipulator.SetLastKnownAppTrackingStatus(status);
        }
        else
        {
            ErrorTracking.RecordException(
                "UnexpectedAppTrackingTransparencyStatusRespondException", $"Received unexpected respond \"{status}\"");
        }

        Stage.Current.Get<CrashReportFiles>().IsAnalyticsCollectionEnabled = model.IsAllowingCrashReporterAnalytics();
        closed.Fire();
    }

    protected override void SubscribeToBus() => service.Init(this);

    private static void TrackStatus(AppTrackingTransparencyStatus status, bool promptWasShown, bool isInitialValue) =>
        EventTracking.LogCustomEvent(new AppTrackingTransparencyStatusEvent(status, promptWasShown, isInitialValue));

    private static IdfaPermissionChange? ChangeTo(AppTrackingTransparencyStatus status) => status switch
    {
        Authorized => IdfaPermissionChange.authorized,
        Denied => IdfaPermissionChange.denied,
        NotDetermined => IdfaPermissionChange.not_determined,
        Restricted => IdfaPermissionChange.restricted,
        _ => null,
    };

    /// <summary>
    /// Reports the tracking permission, which the player can change in the system's settings between two runs of the game.
    /// </summary>
    private void HandleTrackingAuthorizationChanged()
    {
        var status = model.GetTrackingAuthorizationStatus();
        TrackStatus(status, model.WasTrackingAuthorizationShown(), isInitialValue: false);
        if (model.GetLastKnownAppTrackingStatus() is not { } lastKnown || lastKnown == status)
            return;
        if (ChangeTo(status) is { } change)
        {
            manipulator.SetLastKnownAppTrackingStatus(status);
            trackPermissionChange.Execute(change);
        }
        else
        {
            ErrorTracking.RecordException(
                "UnexpectedTrackingStatusChangedException",
                $"Status was updated with unexpected values from {lastKnown} to {status}");
        }
    }
}
