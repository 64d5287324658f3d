namespace Tessary.Client.Core.Frame.Transparency;

public interface IAppTrackingTransparencyDataProvider
{
    /// <inheritdoc cref="IAppTrackingTransparencyService.TryGetAdvertisingIdentifier"/>
    bool TryGetAdvertisingIdentifier(out string identifier);

    /// <summary>What the system says now.</summary>
    AppTrackingTransparencyStatus GetTrackingAuthorizationStatus();

    /// <summary>Whether the game has ever shown the prompt on this device.</summary>
    bool WasTrackingAuthorizationShown();

    /// <summary>The status that the game noted last, if it has noted any.</summary>
    AppTrackingTransparencyStatus? GetLastKnownAppTrackingStatus();

    bool IsAllowingCrashReporterAnalytics();
}
