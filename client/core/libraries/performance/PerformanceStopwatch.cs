namespace Tessary.Client.Core.Libraries.Performance;

/// <summary>Measures a duration. Disposing the stopwatch ends the measurement.</summary>
public interface IPerformanceStopwatch : IDisposable
{
    void End();

    /// <summary>Returns the milliseconds from start to end, or 0 while the stopwatch is running.</summary>
    int Duration();
}

public sealed class PerformanceStopwatch : IPerformanceStopwatch
{
    private readonly TimeProvider clock = Stage.Current.Time.Clock;
    private readonly Nesting nesting = Stage.Current.Get<Nesting>();

    public PerformanceStopwatch(string label)
    {
        Label = label;
        StartTime = clock.GetUtcNow().UtcDateTime;
        Height = Interlocked.Increment(ref nesting.StopwatchesInProgress) - 1;
    }

    public string Label { get; }

    public DateTime StartTime { get; }

    /// <summary>The end of the measurement, or <c>default</c> while the stopwatch is running.</summary>
    public DateTime EndTime { get; private set; }

    /// <summary>How many other stopwatches were running when this one started.</summary>
    public int Height { get; }

    /// <summary>Ends the measurement. Further calls have no effect.</summary>
    public void End()
    {
        if (EndTime != default)
            return;
        Interlocked.Decrement(ref nesting.StopwatchesInProgress);
        EndTime = clock.GetUtcNow().UtcDateTime;
    }

    public int Duration() => EndTime == default ? 0 : (int)(EndTime - StartTime).TotalMilliseconds;

    public void Dispose() => End();

    public override string ToString() =>
        $"[Perf] {Label} took {(EndTime - StartTime).TotalSeconds:N3} seconds, from:{StartTime:T} to:{EndTime:T}";

    private sealed class Nesting
    {
        public int StopwatchesInProgress;
    }
}
