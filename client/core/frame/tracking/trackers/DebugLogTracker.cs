/*
 * Mirrors tracked errors and events in the development log under two tags, one for errors and
 * exceptions and one for events. Each method hands its writing to the main thread through the base
 * class.
 */
namespace Tessary.Client.Core.Frame.Tracking.Trackers;

[LoggerTag]
public enum LoggerCrashReporter
{
    CrashReporter_CustomException,
    CrashReporter_EventLog,
}

/// <summary>
/// Writes errors and events to the log of development builds. Other messages are not written, but their exceptions are.
/// </summary>
public sealed class DebugLogTracker(IMainThreadChecker mainThreadChecker) : AbstractLogTracker(mainThreadChecker)
{
    private const LoggerCrashReporter Tag = LoggerCrashReporter.CrashReporter_CustomException;

    public override void Log(string message, Exception? exception = null)
    {
        // A message without an exception ends here, and no work is queued.
        if (exception is not null)
            ExecuteOnCorrectThread(() => CoreLogger.Exception(Tag, exception));
    }

    public override void RecordException(string name, string reason, Exception? exception = null) =>
        ExecuteOnCorrectThread(() => CoreLogger.ErrorFormat(Tag, null, "CustomException: {0} Reason: {1}", name, reason));

    public override void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes) =>
        ExecuteOnCorrectThread(() =>
        {
            // Gives one indented line per attribute, such as "level: 3" after a tab. An empty
            // dictionary gives an empty string, and a null value leaves the part after the colon
            // blank.
            var attributes = string.Concat(customAttributes.Select(pair => $"\t{pair.Key}: {pair.Value}\n"));
            CoreLogger.Log(LoggerCrashReporter.CrashReporter_EventLog, $"CustomEvent: {eventName}\nAttributes: \n{attributes}");
        });
}
