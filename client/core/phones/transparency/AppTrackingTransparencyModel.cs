using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Phones.Transparency;

public interface IAppTrackingTransparencyDataProvider
{
    /// <inheritdoc cref="IAppTrackingTransparencyService.TryGetAdvertisingIdentifier"/>
    bool TryGetAdvertisingIdentifier(out string identifier);

    /// <summary>Returns the current permission from the operating system.</summary>
    AppTrackingTransparencyStatus GetTrackingAuthorizationStatus();

    /// <summary>Whether the game has ever shown the prompt on this device.</summary>
    bool WasTrackingAuthorizationShown();

    /// <summary>Returns the status that the game saved last, or null if there is none.</summary>
    AppTrackingTransparencyStatus? GetLastKnownAppTrackingStatus();

    bool IsAllowingCrashReporterAnalytics();
}

public interface IAppTrackingTransparencyManipulator
{
    void SetTrackingAuthorizationShown();

    void SetLastKnownAppTrackingStatus(AppTrackingTransparencyStatus status);
}

/// <summary>Saves the tracking permission for the whole device. A logout does not change it.</summary>
public sealed class AppTrackingTransparencyModel(IAppTrackingTransparencyService service, IPlatformDataProvider platform)
    : IAppTrackingTransparencyDataProvider, IAppTrackingTransparencyManipulator
{
    private const string ShownKey = "ATT_AuthorizationShown", StatusKey = "ATT_LastKnownAuthorizationStatus";
    private const int NoStatus = (int)AppTrackingTransparencyStatus.Unknown;

    public bool TryGetAdvertisingIdentifier(out string identifier) => service.TryGetAdvertisingIdentifier(out identifier);

    public AppTrackingTransparencyStatus GetTrackingAuthorizationStatus() => service.GetTrackingAuthorizationStatus();

    public bool WasTrackingAuthorizationShown() => PlayerPrefsHelper.GetBool(ShownKey);

    public AppTrackingTransparencyStatus? GetLastKnownAppTrackingStatus() =>
        PlayerPrefsHelper.GetInt(StatusKey, NoStatus) is not NoStatus and var status
            ? (AppTrackingTransparencyStatus)status
            : null;

    public bool IsAllowingCrashReporterAnalytics() =>
        !platform.HasTrackingPrompt()
        || GetTrackingAuthorizationStatus() is AppTrackingTransparencyStatus.Unavailable
            or AppTrackingTransparencyStatus.Unknown or AppTrackingTransparencyStatus.Authorized;

    public void SetTrackingAuthorizationShown() => PlayerPrefsHelper.SetBool(ShownKey, true);

    public void SetLastKnownAppTrackingStatus(AppTrackingTransparencyStatus status) =>
        PlayerPrefsHelper.SetInt(StatusKey, (int)status);
}
