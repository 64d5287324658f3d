namespace Tessary.Client.Core.Frame.Transparency;

/// <summary>The answers of a system that has no tracking prompt.</summary>
public sealed class AppTrackingTransparencyDataProvider : IAppTrackingTransparencyDataProvider
{
    public AppTrackingTransparencyStatus GetTrackingAuthorizationStatus() => AppTrackingTransparencyStatus.Unknown;

    public bool IsAllowingCrashReporterAnalytics() => true;
}
