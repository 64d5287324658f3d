namespace Tessary.Client.Core.Frame.Transparency;

public interface IAppTrackingTransparencyDataProvider
{
    AppTrackingTransparencyStatus GetTrackingAuthorizationStatus();

    bool IsAllowingCrashReporterAnalytics();
}
