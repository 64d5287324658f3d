/*
 * Checks the crash report files: what goes into them, what is kept out, and how their number and
 * size stay limited. Some tests go through the client's error tracking and others write to
 * CrashReportFiles directly; both then read the files back from its folder.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.Tracking.CrashReports;
using Tessary.Client.Core.Frame.Tracking.Trackers;

namespace Tessary.Client.Tests.Core.Frame.Tracking;

public sealed class CrashReportTests
{
    [Fact]
    public void Errors_and_caught_exceptions_are_written_with_their_breadcrumbs_and_keys()
    {
        using var client = TestClient.Idle(container => container.Bind<IErrorTracker>().To<CrashLogTracker>());
        client.Get<AccountUserIdChangedSignal.Trigger>().Fire(42);
        // Knowing the user alone writes nothing; the folder appears only once there is something
        // to report.
        Assert.False(Directory.Exists(client.Stage.Get<CrashReportFiles>().Folder));

        ErrorTracking.Log("Opening the shop");
        ErrorTracking.RecordException("EffectConfigNotFound", "No config x");
        Log.Exception(new InvalidOperationException("A hook threw"), "Update");

        var report = File.ReadAllText(Assert.Single(Directory.GetFiles(client.Stage.Get<CrashReportFiles>().Folder)));
        // The (?s) option lets the dots run across lines, so the pattern also checks the order:
        // user, breadcrumb, error with its stack line, then the caught exception.
        Assert.Matches(
            @"(?s)User: 42.*Opening the shop.*EffectConfigNotFound - No config x"
            + @"\s+at EffectConfigNotFound\.ReportCustomException\(\)"
            + $".*{nameof(CrashReportTests)}.*A hook threw",
            report);
    }

    /// <summary>
    /// The samples cover JSON, a query and a header. The first has an escaped quote inside the
    /// value, where a simple search for the closing quote would stop too early, and the last is cut
    /// off before its closing quote.
    /// </summary>
    [Theory]
    [InlineData("""{"password":"hun\"SECRET"}"""), InlineData("GET /x?sid=SECRET&lang=en"), InlineData("csrfToken: SECRET")]
    [InlineData("""{"mid": "SECRET""")]
    public void Secrets_stay_out_of_the_file(string text)
    {
        using var host = new HeadlessHost();
        var reports = new CrashReportFiles();

        // The text takes both ways into the file, as a breadcrumb and as the message of an
        // exception.
        reports.Log(text);
        reports.Record(new InvalidOperationException(text));

        Assert.DoesNotContain("SECRET", File.ReadAllText(Directory.GetFiles(reports.Folder)[0]));
    }

    [Fact]
    public void Only_the_newest_runs_are_kept_and_a_repeating_error_is_cut_short()
    {
        using var host = new HeadlessHost();
        // Each round plays one run, an hour after the last, and reports the same message 50 times.
        for (var run = 0; run < 8; run++)
        {
            host.Clock.Advance(TimeSpan.FromHours(1));
            var reports = new CrashReportFiles();
            for (var frame = 0; frame < 50; frame++)
                reports.Record(new InvalidOperationException($"run {run}"));
        }

        // Sorting by path must put the newest run last, so the file names have to sort by time.
        var files = Directory.GetFiles(new CrashReportFiles().Folder).Order().Select(File.ReadAllText).ToList();
        Assert.Equal(CrashReportFiles.KeptFiles, files.Count);
        Assert.Equal(CrashReportFiles.ReportsPerMessage, files[^1].AsSpan().Count("run 7"));
    }

    /// <summary>
    /// A dash becomes an underscore and a space is dropped. Names that start with a digit or with
    /// crash_ get the prefix bx_, and the 31 digits are cut to 29 so that the prefix and the rest
    /// make 32 characters.
    /// </summary>
    [Theory]
    [InlineData("Purchase-Success x", "Purchase_Successx")]
    [InlineData("2ndTry", "bx_2ndTry")]
    [InlineData("crash_x", "bx_crash_x")]
    [InlineData("1234567890123456789012345678901", "bx_12345678901234567890123456789")]
    public void Analytics_events_get_names_the_reporter_accepts(string name, string expected)
    {
        using var client = TestClient.Idle();
        var reports = client.Stage.Get<CrashReportFiles>();
        reports.IsAnalyticsCollectionEnabled = true;

        client.Get<CrashLogTracker>().LogCustomEvent(name, new() { ["level"] = 1.5 });
        // Recorded after the event, so that the report carries the event among its breadcrumbs.
        reports.Record(new InvalidOperationException());

        Assert.Contains($"Event {expected}: level=1.5", File.ReadAllText(Directory.GetFiles(reports.Folder)[0]));
    }
}
