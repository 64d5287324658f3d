namespace Tessary.World.Features;

/// <summary>
/// What the client only lets the world know. It is heard and forgotten: nobody here studies players, and nothing is sent to
/// devices.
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
