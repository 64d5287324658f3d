namespace Tessary.Benchmarks;

/// <summary>Takes the measurements, prints them and counts those that miss their limit.</summary>
internal sealed class Report
{
    // Measuring goes on while new rounds are faster than the best one so far by more than this share.
    private const double Improvement = 0.01;
    private const int Rounds = 25;

    public int Missed { get; private set; }

    /// <summary>
    /// Compares how much processor time two actions take, on all cores together, in the best round of each. Unlike the time on
    /// the clock, processor time hardly depends on the number of cores and on what else they do. The actions take turns until
    /// neither has become faster for a while, so that slow machines have time to compile everything.
    /// </summary>
    /// <param name="repeats">
    /// How often each action runs in a round. If the cost differs from run to run, a round should cover all the different runs.
    /// </param>
    /// <param name="prepareOurs">Runs before each round of <paramref name="ours"/>, and is not measured.</param>
    /// <param name="prepareBaseline">Runs before each round of <paramref name="baseline"/>, and is not measured.</param>
    public void Ratio(
        string what, double limit, Action ours, Action baseline, int repeats = 1, Action? prepareOurs = null,
        Action? prepareBaseline = null)
    {
        double ourBest = double.MaxValue, baselineBest = double.MaxValue;
        for (var rounds = 0; rounds < Rounds; rounds++)
        {
            if (Improves(ref ourBest, Time(ours, repeats, prepareOurs))
                | Improves(ref baselineBest, Time(baseline, repeats, prepareBaseline)))
                rounds = 0;
        }

        Figure($"{what} ({ourBest:G3} against {baselineBest:G3} µs)", ourBest / baselineBest, "×", limit);
    }

    /// <summary>
    /// Prints a figure, and counts a miss if the figure exceeds its limit. A limit should be about 1.5 times the usual figure, so
    /// that differences between machines cause no miss.
    /// </summary>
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

    private static bool Improves(ref double best, double time)
    {
        var improves = time < best * (1 - Improvement);
        best = Math.Min(best, time);
        return improves;
    }

    private static double Time(Action action, int repeats, Action? prepare)
    {
        prepare?.Invoke();
        var start = Environment.CpuUsage.TotalTime;
        for (var i = 0; i < repeats; i++)
            action();
        return (Environment.CpuUsage.TotalTime - start).TotalMicroseconds / repeats;
    }
}
