namespace Tessary.Client.Core.Frame.Tracking.Batches;

/// <summary>Collects a burst of like failures and records them as one error once it is over.</summary>
public abstract class AbstractBatchedError<T>
{
    private const float DEFAULT_DELAY = 3;

    private DelayedCall? loggingCall;

    protected List<T> BatchedData { get; } = [];

    /// <summary>The error is recorded three seconds after the last of these calls.</summary>
    public void ReportDelayed(T target)
    {
        AddReportingFor(target);
        if (loggingCall is not null)
            GameClock.RemoveDelayedCall(loggingCall);
        loggingCall = GameClock.DelayCall(InternalLog, DEFAULT_DELAY);
    }

    /// <summary>Records the error for <see cref="BatchedData"/> and empties it.</summary>
    protected abstract void InternalLog();

    protected virtual void AddReportingFor(T target) => BatchedData.Add(target);
}
