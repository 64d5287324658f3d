namespace Tessary.Client.Core.Frame.Tracking.Trackers;

/// <summary>Passes every error and log line to several trackers, in order.</summary>
public sealed class GroupErrorTracker(params IErrorTracker[] errorTrackers) : IErrorTracker
{
    public void Log(string message, Exception? exception)
    {
        foreach (var tracker in errorTrackers)
            tracker.Log(message, exception);
    }

    public void RecordException(string name, string reason, Exception? exception)
    {
        foreach (var tracker in errorTrackers)
            tracker.RecordException(name, reason, exception);
    }
}
