namespace Tessary.Client.Core.Frame.Transparency;

public interface IAppTrackingTransparencyDataProvider
{
    bool IsAllowingCrashReporterAnalytics();
}
