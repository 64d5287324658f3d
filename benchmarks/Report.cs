using System.Diagnostics;

namespace Tessary.Benchmarks;

/// <summary>Takes the measurements, prints them and counts those that miss their limit.</summary>
internal sealed class Report
{
    private const int Rounds = 25;
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(1.5);

    public int Missed { get; private set; }

    /// <summary>Times both in turns, so that a busy machine slows them alike, and compares their best rounds.</summary>
    /// <param name="prepareOurs">Runs before each round of it, untimed.</param>
    /// <param name="prepareBaseline">As well.</param>
    public void Ratio(
        string what, double limit, Action ours, Action baseline, int repeats = 1, Action? prepareOurs = null,
        Action? prepareBaseline = null)
    {
        for (var warming = Stopwatch.StartNew(); warming.Elapsed < WarmUp;)
        {
            Time(ours, repeats, prepareOurs);
            Time(baseline, repeats, prepareBaseline);
        }

        double ourBest = double.MaxValue, baselineBest = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            ourBest = Math.Min(ourBest, Time(ours, repeats, prepareOurs));
            baselineBest = Math.Min(baselineBest, Time(baseline, repeats, prepareBaseline));
        }

        Figure($"{what} ({ourBest:G3} against {baselineBest:G3} µs)", ourBest / baselineBest, "×", limit);
    }

    /// <summary>Prints one figure; above its limit it counts as missed.</summary>
    public void Figure(string what, double value, string unit, double? limit = null)
    {
        var missed = value > limit;
        Missed += missed ? 1 : 0;
        var verdict = limit is null ? "" : $"  (limit {limit}{(missed ? ", MISSED" : "")})";
        Console.WriteLine($"  {what}: {value:0.##} {unit}{verdict}");
    }

    /// <summary>The bytes that one run allocates on this thread, once warm.</summary>
    public static long Allocated(Action action)
    {
        action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private static double Time(Action action, int repeats, Action? prepare)
    {
        prepare?.Invoke();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < repeats; i++)
            action();
        return Stopwatch.GetElapsedTime(start).TotalMicroseconds / repeats;
    }
}
