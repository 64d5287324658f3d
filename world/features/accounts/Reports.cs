namespace Tessary.World.Features;

/// <summary>
/// Requests that only report something. They are accepted and ignored, because this world neither analyses players nor sends
/// notifications to their devices.
/// </summary>
internal static class Reports
{
    public static readonly HashSet<Type> Requests =
    [
        typeof(RequestLogServiceLogGameLogin),
        typeof(RequestLogServiceTrackAppLifeCycle),
        typeof(RequestLogServiceTrackCrossSell),
        typeof(RequestLogServiceTrackDownloadFinishSize),
        typeof(RequestLogServiceTrackDownloadStartSize),
        typeof(RequestLogServiceTrackDownloadStopSize),
        typeof(RequestLogServiceTrackEventWindowOpen),
        typeof(RequestLogServiceTrackGameStartup),
        typeof(RequestLogServiceTrackInstallSize),
        typeof(RequestLogServiceTrackRatingScreen),
        typeof(RequestLogServiceTrackShopCancel),
        typeof(RequestLogServiceTrackShopClose),
        typeof(RequestLogServiceTrackShopError),
        typeof(RequestLogServiceTrackShopOpen),
        typeof(RequestCmpServiceTrackOpenConsentPopup),
        typeof(RequestMobileServiceDisablePushNotifications),
        typeof(RequestMobileServiceEnablePushDevice),
        typeof(RequestNewsServiceTrackNews),
        typeof(RequestTutorialServiceStep),
    ];
}
