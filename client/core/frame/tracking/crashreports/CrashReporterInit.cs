/*
 * Wraps the current log output in OnWake, so that later log calls also reach CrashReportFiles.
 * OnStart then decides from the injected privacy setting whether analytics events become
 * breadcrumbs.
 */
using Tessary.Client.Core.Phones.Transparency;

namespace Tessary.Client.Core.Frame.Tracking.CrashReports;

/// <summary>
/// Adds every logged exception to the crash reports. The scene lists this component before the installers, so that their
/// exceptions are reported too.
/// </summary>
public sealed class CrashReporterInit : Component
{
    private IAppTrackingTransparencyDataProvider? transparency;

    protected override void OnWake()
    {
        var reports = Stage.Get<CrashReportFiles>();
        reports.SetCustomKey("Version", AppVersion.Text);
        reports.SetCustomKey("System", Stage.Get<HostDevice>().SystemDescription);
        // The previous output is read before it is replaced, so log lines still reach it through
        // the wrapper.
        Log.Output = new ReportingOutput(reports, Log.Output);
    }

    /// <summary>
    /// Without an injected provider, analytics events stay out of the reports.
    /// </summary>
    protected override void OnStart() =>
        Stage.Get<CrashReportFiles>().IsAnalyticsCollectionEnabled = transparency?.IsAllowingCrashReporterAnalytics() ?? false;

    [Inject]
    private void Initialize(IAppTrackingTransparencyDataProvider dataProvider) => transparency = dataProvider;

    private sealed class ReportingOutput(CrashReportFiles reports, ILogOutput downstream) : ILogOutput
    {
        public void Write(LogSeverity severity, string message, Exception? exception)
        {
            downstream.Write(severity, message, exception);
            // An exception becomes a report of its own. An error without one only becomes a
            // breadcrumb, and lower severities go to the previous output alone.
            if (exception is not null)
                reports.Record(exception);
            else if (severity >= LogSeverity.Error)
                reports.Log(message);
        }
    }
}
