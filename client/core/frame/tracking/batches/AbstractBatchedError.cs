namespace Tessary.Client.Core.Frame.Tracking.Batches;

/// <summary>Collects similar failures that follow shortly after one another, and records them as one error.</summary>
public abstract class AbstractBatchedError<T>
{
    private const float DEFAULT_DELAY = 3;

    private DelayedCall? loggingCall;

    protected List<T> BatchedData { get; } = [];

    /// <summary>
    /// Adds a failure. After three seconds without another failure, all collected failures are recorded as one error.
    /// </summary>
    public void ReportDelayed(T target)
    {
        AddReportingFor(target);
        if (loggingCall is not null)
            GameClock.RemoveDelayedCall(loggingCall);
        loggingCall = GameClock.DelayCall(InternalLog, DEFAULT_DELAY);
    }

    /// <summary>Records one error for all <see cref="BatchedData"/>, and clears the list.</summary>
    protected abstract void InternalLog();

    protected virtual void AddReportingFor(T target) => BatchedData.Add(target);
}
