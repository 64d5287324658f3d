using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Frame.Tracking.CrashReports;

/// <summary>
/// Writes errors to text files in the data folder, one file for each run of the program. With an error come the latest log lines
/// (breadcrumbs) and some keys, such as the program's version. Only the newest files are kept, and nothing is sent anywhere. Safe
/// on any thread.
/// </summary>
public sealed partial class CrashReportFiles(string folder, TimeProvider clock)
{
    public const int KeptFiles = 5;
    public const int KeptBreadcrumbs = 100;

    /// <summary>Limits the number of reports. Without limits, an error that repeats every frame would fill the disk.</summary>
    public const int ReportsPerMessage = 3, ReportsPerRun = 100;

    private const int LongestBreadcrumb = 1000;

    private readonly Lock gate = new();
    private readonly Queue<(DateTimeOffset Time, string Text)> breadcrumbs = new();
    private readonly SortedDictionary<string, string> keys = new(StringComparer.Ordinal);
    private readonly Dictionary<string, int> timesReported = [];
    private string? file;
    private int reports;

    /// <summary>Writes to the folder "crash-reports" in the data folder.</summary>
    public CrashReportFiles() : this(Path.Combine(Stage.Current.DataFolder, "crash-reports"), Stage.Current.Time.Clock)
    {
    }

    public string Folder => folder;

    /// <summary>Whether analytics events are recorded.</summary>
    public bool IsAnalyticsCollectionEnabled { get; set; }

    public void SetUserId(string id) => SetCustomKey("User", id);

    public void SetCustomKey(string key, string value)
    {
        lock (gate)
            keys[key] = value;
    }

    public void Log(string message)
    {
        lock (gate)
        {
            if (breadcrumbs.Count == KeptBreadcrumbs)
                breadcrumbs.Dequeue();
            breadcrumbs.Enqueue((clock.GetUtcNow(), message.Length > LongestBreadcrumb ? message[..LongestBreadcrumb] : message));
        }
    }

    /// <summary>Records an analytics event as a breadcrumb.</summary>
    public void LogEvent(string name, IEnumerable<KeyValuePair<string, object?>> parameters)
    {
        var pairs = parameters.Select(pair => FormattableString.Invariant($"{pair.Key}={pair.Value}"));
        if (IsAnalyticsCollectionEnabled)
            Log($"Event {name}: {string.Join(", ", pairs)}");
    }

    /// <summary>
    /// Appends the error, and the breadcrumbs since the previous one, to the report file. A failure to write the file is
    /// ignored.
    /// </summary>
    /// <param name="exception">The error.</param>
    /// <param name="fatal">Whether the error ends the program. Such an error is written despite the limits for reports.</param>
    public void Record(Exception exception, bool fatal = false)
    {
        lock (gate)
        {
            var times = timesReported.GetValueOrDefault(exception.Message);
            if (!fatal && (times >= ReportsPerMessage || reports >= ReportsPerRun))
                return;
            timesReported[exception.Message] = times + 1;
            reports++;
            var isFirst = file is null;
            try
            {
                File.AppendAllText(file ??= BeginFile(), WithoutSecrets(Describe(exception, fatal)));
                breadcrumbs.Clear();
            }
            catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
            {
                if (isFirst && file is not null)
                    WholeFile.TryDelete(file);
                file = null;
            }
        }
    }

    /// <summary>
    /// Replaces passwords, tokens and similar values by asterisks. The messages of exceptions can contain such values.
    /// </summary>
    private static string WithoutSecrets(string text) => Secret().Replace(text, "${name}***");

    [GeneratedRegex(
        """(?<name>\b(?:\w*password|\w*token|mid|sid|cid|email|subId)"?\s*[:=]\s*)(?:"(?:\\.|[^"\\\n])*"?|[^\s,&}]+)""",
        RegexOptions.IgnoreCase)]
    private static partial Regex Secret();

    private string BeginFile()
    {
        Directory.CreateDirectory(folder);
        var newestFirst = Directory.GetFiles(folder, "report-*.txt").OrderDescending(StringComparer.Ordinal);
        foreach (var old in newestFirst.Skip(KeptFiles - 1))
            File.Delete(old);
        return Path.Combine(folder, FormattableString.Invariant($"report-{clock.GetUtcNow():yyyyMMdd-HHmmss-fff}.txt"));
    }

    private string Describe(Exception exception, bool fatal)
    {
        var invariant = CultureInfo.InvariantCulture;
        var text = new StringBuilder().AppendLine(invariant, $"=== {(fatal ? "Crash" : "Error")} at {clock.GetUtcNow():u}");
        foreach (var (key, value) in keys)
            text.AppendLine($"{key}: {value}");
        text.AppendLine();
        foreach (var (time, breadcrumb) in breadcrumbs)
            text.AppendLine(invariant, $"{time:HH:mm:ss.fff} {breadcrumb}");
        return text.AppendLine().AppendLine(exception.ToString()).AppendLine().ToString();
    }
}
