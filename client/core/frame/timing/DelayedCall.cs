namespace Tessary.Client.Core.Frame.Timing;

/// <summary>
/// A call that the <see cref="GameClock"/> runs later. Pass it to <see cref="GameClock.RemoveDelayedCall"/> to cancel it.
/// </summary>
public sealed class DelayedCall
{
    internal DelayedCall(IDelayedCallHandler? handler, float intervalInSec, bool once, long now) =>
        (Handler, IntervalInSec, IsRemovedAfterExecute, StartTimeInMilliSec) = (handler, intervalInSec, once, now);

    public float IntervalInSec { get; }

    public bool IsRemovedAfterExecute { get; }

    public long StartTimeInMilliSec { get; }

    /// <summary>The number of intervals between the start and the next run.</summary>
    public long IterationCount { get; private set; } = 1;

    /// <summary>
    /// Whether a run is still to come. False after the call was removed, has thrown an exception, or has had its only run.
    /// </summary>
    public bool IsPending => Handler is not null;

    internal IDelayedCallHandler? Handler { get; set; }

    // Calculated from the start, not from the last run, so that small delays do not add up.
    internal long DueTime => StartTimeInMilliSec + (long)Math.Round(IntervalInMilliSec * IterationCount);

    private double IntervalInMilliSec => IntervalInSec * 1000f;

    /// <summary>Schedules the next run for the first multiple of the interval after now. Missed runs are skipped.</summary>
    internal void Advance(long now)
    {
        if (IntervalInSec > 0)
            IterationCount = Math.Max(IterationCount, (long)((now - StartTimeInMilliSec) / IntervalInMilliSec)) + 1;
    }
}
