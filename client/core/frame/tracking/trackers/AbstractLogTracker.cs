namespace Tessary.Client.Core.Frame.Tracking.Trackers;

/// <summary>A tracker that can be called from any thread, but does its work on the main thread.</summary>
public abstract class AbstractLogTracker(IMainThreadChecker mainThreadChecker) : SignalSubscriber, ILogTracker
{
    public abstract void Log(string message, Exception? exception);

    public abstract void RecordException(string name, string reason, Exception? exception);

    public abstract void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes);

    protected void ExecuteOnCorrectThread(Action action)
    {
        if (mainThreadChecker.IsOnMainThread())
            action();
        else
            MainThreadQueueService.QueueOnMainThread(action, 0);
    }
}
