/*
 * Forwards errors, events and log lines to the crash report files, and keeps the player's id,
 * market and world up to date there through signals. The three tracker methods move their work to
 * the main thread if needed. Event names are cleaned before they are written, and an event without
 * a name becomes an error report instead.
 */
using System.Globalization;
using System.Text;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.Tracking.CrashReports;

namespace Tessary.Client.Core.Frame.Tracking.Trackers;

/// <summary>Passes errors, events and log lines to the crash reports, and adds the player's id, market and world.</summary>
public sealed class CrashLogTracker : AbstractLogTracker, ICrashReporter
{
    private const string MARKET_NAME_KEY = "Market";
    private const string MARKET_BACKEND_VERSION_KEY = "Backend Version";
    private const string WORLD_NAME_KEY = "World";
    private const string EVENT_NAME_SANITIZED_PREFIX = "bx_";
    private const int EVENT_NAME_MAX_LENGTH = 32;

    /// <summary>
    /// Names that begin like this get the prefix too. The comparison is case-sensitive.
    /// </summary>
    private static readonly string[] RESERVED_EVENT_NAME_PREFIXES = ["crash_", "error_", "report_"];

    private readonly CrashReportFiles reports = Stage.Current.Get<CrashReportFiles>();

    /// <summary>
    /// The subscriptions start here, so the reports get player data only from signals fired after
    /// the tracker was created.
    /// </summary>
    public CrashLogTracker(
        IMainThreadChecker mainThreadChecker,
        AccountUserIdChangedSignal userIdChanged,
        PlayerLoggedIntoMarketSignal loggedIntoMarket,
        PlayerLoggedIntoWorldSignal loggedIntoWorld) : base(mainThreadChecker)
    {
        Subscribe(userIdChanged, id => reports.SetUserId(id.ToString(CultureInfo.InvariantCulture)));
        Subscribe(loggedIntoMarket, OnMarketChanged);
        Subscribe(loggedIntoWorld, world => SetCustomKey(WORLD_NAME_KEY, world.World.Name));
    }

    public override void Log(string message, Exception? exception = null) =>
        ExecuteOnCorrectThread(() => reports.Log(exception is null ? message : message + Describe(exception)));

    public override void RecordException(string name, string reason, Exception? exception = null)
    {
        // Built on the caller's thread, before any switch to the main thread.
        var error = new ModifiedException(name, reason, exception);
        ExecuteOnCorrectThread(() => reports.Record(error));
    }

    public override void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes) =>
        ExecuteOnCorrectThread(() =>
        {
            if (string.IsNullOrEmpty(eventName))
                ReportNameless(eventName);
            else
                reports.LogEvent(Sanitize(eventName), customAttributes);
        });

    public void SetCustomKey(string key, string value) => reports.SetCustomKey(key, value);

    void ICrashReporter.Log(string message) => reports.Log(message);

    /// <summary>
    /// Goes through ErrorTracking rather than straight to the reports, so the line reaches the
    /// tracker that is set there.
    /// </summary>
    public void LogNonFatal(string message) => ErrorTracking.Log(message);

    private static void ReportNameless(string? eventName) =>
        ErrorTracking.RecordException("EmptyEventNameNullOrEmpty", "Event Name is " + (eventName is null ? "null" : "empty"));

    /// <summary>
    /// Makes a name that starts with a letter, has no whitespace or hyphens and is at most 32
    /// characters long. For example, "2-for-1 offer" becomes "2_for_1offer" and then
    /// "bx_2_for_1offer".
    /// </summary>
    private static string Sanitize(string eventName)
    {
        var name = string.Concat(eventName.Replace('-', '_').Where(character => !char.IsWhiteSpace(character)));
        // A name of whitespace only is empty by now. FirstOrDefault then gives the null character,
        // which is no letter, so the result is "bx_".
        if (!char.IsLetter(name.FirstOrDefault())
            || RESERVED_EVENT_NAME_PREFIXES.Any(prefix => name.StartsWith(prefix, StringComparison.Ordinal)))
            name = EVENT_NAME_SANITIZED_PREFIX + name;
        // Cut last, so the limit includes the prefix: a reserved name of 32 characters loses its
        // final three.
        return name[..Math.Min(name.Length, EVENT_NAME_MAX_LENGTH)];
    }

    private static string Describe(Exception exception)
    {
        var text = new StringBuilder().AppendLine(exception.GetType().FullName)
            .AppendLine($" Message: {exception.Message}").AppendLine($" Source: {exception.Source}");
        // Data holds extra pairs that code attached to the exception; each gets its own line.
        foreach (DictionaryEntry entry in exception.Data)
            text.AppendLine($"Data: {entry.Key} -> {entry.Value}");
        return text.ToString();
    }

    private void OnMarketChanged(CurrentMarket market)
    {
        // Both keys are written together, so the version belongs to the market shown.
        SetCustomKey(MARKET_NAME_KEY, market.MarketConnectionInfo.Market.Name);
        SetCustomKey(MARKET_BACKEND_VERSION_KEY, market.MarketConnectionInfo.BackendVersion);
    }
}
