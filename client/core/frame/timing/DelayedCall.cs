namespace Tessary.Client.Core.Frame.Timing;

/// <summary>A call registered with the <see cref="GameClock"/>; keep it to remove it.</summary>
public sealed class DelayedCall
{
    internal DelayedCall(IDelayedCallHandler? handler, float intervalInSec, bool once, long now) =>
        (Handler, IntervalInSec, IsRemovedAfterExecute, StartTimeInMilliSec) = (handler, intervalInSec, once, now);

    public float IntervalInSec { get; }

    public bool IsRemovedAfterExecute { get; }

    public long StartTimeInMilliSec { get; }

    /// <summary>The number of the next run, counted in intervals from the start.</summary>
    public long IterationCount { get; private set; } = 1;

    /// <summary>
    /// Whether the call will run again. False after it was removed, has thrown an exception, or has had its only run.
    /// </summary>
    public bool IsPending => Handler is not null;

    internal IDelayedCallHandler? Handler { get; set; }

    // Counted from the start, not from the last run, so that a repeating call does not drift.
    internal long DueTime => StartTimeInMilliSec + (long)Math.Round(IntervalInMilliSec * IterationCount);

    private double IntervalInMilliSec => IntervalInSec * 1000f;

    /// <summary>Moves on to the first multiple of the interval after now: missed runs are skipped.</summary>
    internal void Advance(long now)
    {
        if (IntervalInSec > 0)
            IterationCount = Math.Max(IterationCount, (long)((now - StartTimeInMilliSec) / IntervalInMilliSec)) + 1;
    }
}
