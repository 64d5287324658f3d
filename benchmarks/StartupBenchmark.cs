using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// Measures each stage from the start of a process to the city. A cold start is that of a new player, with an empty data folder.
/// A warm start is that of any later day. The baseline is the time that the runtime takes to reach the first line of the program.
/// A warm start with the advanced city is compared with one that has hardly any buildings, which shows what the buildings cost.
/// </summary>
/// <remarks>
/// In the slowest stage, the client registers all features for dependency injection and creates their controllers. When this
/// stage is repeated in the same process, it takes only about a tenth of the time: the runtime spends the rest on classes that it
/// meets for the first time. Frames follow each other without a pause here, so fades and the screen's refresh rate add next to
/// nothing.
/// </remarks>
internal sealed class StartupBenchmark : IBenchmark
{
    private const int Rounds = 7;

    public void Run(Report report)
    {
        List<Start> cold = [], warm = [], advanced = [];
        var grown = Directory.CreateTempSubdirectory("tessary-");
        TimedStart.Prepare(grown.FullName, StartingWorld.Advanced);
        Measure(grown);
        for (var round = 0; round < Rounds; round++)
        {
            var folder = Directory.CreateTempSubdirectory("tessary-");
            cold.Add(Measure(folder));
            // Drops the result of the second start, which still prepares more than all later ones.
            Measure(folder);
            warm.Add(Measure(folder));
            advanced.Add(Measure(grown));
            folder.Delete(recursive: true);
        }

        grown.Delete(recursive: true);
        var runtime = cold.Concat(warm).Concat(advanced).Min(start => start.Steps[0].Time.TotalMilliseconds);
        Print(report, "cold", cold, mostAllocated: 145, mostHeld: 525);
        report.Figure("cold, against the runtime's own start", Best(cold) / runtime, "×", limit: 66);
        Print(report, "warm", warm, mostAllocated: 100, mostHeld: 470);
        report.Figure("warm, against the runtime's own start", Best(warm) / runtime, "×", limit: 60);
        Print(report, "advanced", advanced, mostAllocated: 130, mostHeld: 700);
        report.Figure("advanced, against the warm start with few buildings", Best(advanced) / Best(warm), "×", limit: 2);
    }

    private static double Best(List<Start> starts) => starts.Min(start => start.Milliseconds);

    private static double Median(IEnumerable<double> figures) => figures.Order().ElementAt(figures.Count() / 2);

    private static void Print(Report report, string start, List<Start> rounds, double mostAllocated, double mostHeld)
    {
        var best = rounds.MinBy(round => round.Milliseconds)!;
        var slowest = best.Steps.MaxBy(step => step.Time);
        foreach (var step in best.Steps)
        {
            var remark = $"{step.Compiling.TotalMilliseconds:0} compiling{(step == slowest ? "; the slowest stage" : "")}";
            report.Figure($"{start}, {step.Name}", Math.Round(step.Time.TotalMilliseconds), $"ms ({remark})");
        }

        report.Figure($"{start}, all stages", Math.Round(best.Milliseconds), "ms");
        report.Figure(
            $"{start}, allocated, the world included",
            Median(rounds.Select(round => round.Steps.Sum(step => step.Bytes) / 1e6)), "MB", limit: mostAllocated);
        report.Figure($"{start}, in memory at its highest", Median(rounds.Select(round => round.PeakMegabytes)), "MB", limit: mostHeld);
    }

    private static Start Measure(DirectoryInfo folder)
    {
        var launch = new TimedStart.Mark("", Stopwatch.GetTimestamp(), TimeSpan.Zero, 0);
        using var child = Process.Start(
            new ProcessStartInfo(Environment.ProcessPath!, [TimedStart.Switch, folder.FullName])
            {
                RedirectStandardOutput = true,
            })!;
        var line = child.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The client never reached the city.");
        var peakMegabytes = double.Parse(child.StandardOutput.ReadLine()!, CultureInfo.InvariantCulture);
        child.WaitForExit();
        var marks = JsonSerializer.Deserialize<TimedStart.Mark[]>(line)!;
        return new Start(
        [
            .. marks.Zip(marks.Prepend(launch), (end, begin) => new Step(
                end.Stage,
                Stopwatch.GetElapsedTime(begin.Timestamp, end.Timestamp),
                end.Compiling - begin.Compiling,
                end.Allocated - begin.Allocated)),
        ], peakMegabytes);
    }

    private sealed record Start(Step[] Steps, double PeakMegabytes)
    {
        public double Milliseconds => Steps.Sum(step => step.Time.TotalMilliseconds);
    }

    /// <param name="Compiling">How long the main thread compiled. Threads that it waited for may have compiled too.</param>
    private sealed record Step(string Name, TimeSpan Time, TimeSpan Compiling, long Bytes);
}
