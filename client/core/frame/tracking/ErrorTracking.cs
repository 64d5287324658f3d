using System.Collections.Concurrent;
using System.Globalization;

namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>
/// Records errors that do not stop the game. Can be called from any thread. Until a tracker is set, errors are queued and
/// breadcrumbs are dropped.
/// </summary>
public static class ErrorTracking
{
    private static State Current => Stage.Current.Get<State>();

    /// <summary>Sets the tracker. Errors that were queued before are sent by <see cref="SendEventsAfterSetup"/>.</summary>
    public static void Initialize(IErrorTracker errorTracker) => Current.Tracker = errorTracker;

    /// <param name="name">A stable CamelCase key, such as "EffectConfigNotFound".</param>
    /// <param name="reason">A description for developers.</param>
    public static void RecordException(string name, string reason, Exception? exception = null)
    {
        var state = Current;
        if (state.Tracker is { } tracker)
            tracker.RecordException(name, reason, exception);
        else
            state.QueuedErrors.Enqueue(new TrackedError(name, reason, exception));
    }

    /// <summary>Records a breadcrumb: a log line that later crash reports include.</summary>
    public static void Log(string message, Exception? exception = null) => Current.Tracker?.Log(message, exception);

    public static void LogFormat(string message, params ReadOnlySpan<object?> parameters) =>
        Current.Tracker?.Log(string.Format(CultureInfo.InvariantCulture, message, parameters));

    /// <summary>Sends the queued errors to the tracker, oldest first.</summary>
    public static void SendEventsAfterSetup()
    {
        var state = Current;
        while (state.Tracker is { } tracker && state.QueuedErrors.TryDequeue(out var error))
            tracker.RecordException(error.Name, error.Reason, error.Exception);
    }

    private readonly record struct TrackedError(string Name, string Reason, Exception? Exception);

    private sealed class State
    {
        public volatile IErrorTracker? Tracker;

        public ConcurrentQueue<TrackedError> QueuedErrors { get; } = new();
    }
}
