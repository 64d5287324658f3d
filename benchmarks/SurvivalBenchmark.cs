using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Tests.Survival;

namespace Tessary.Benchmarks;

/// <summary>
/// Random play through every screen while replies are lost, delayed and repeated and days pass. TESSARY_SEEDS says which seeds to
/// play, as in "1-40" or "17", and TESSARY_STEPS for how long. With TESSARY_TOGETHER set, two players share each world.
/// </summary>
internal sealed class SurvivalBenchmark : IBenchmark
{
    // Half of the cores, because each player also runs a world with threads of its own.
    private static readonly ParallelOptions SideBySide = new()
    {
        MaxDegreeOfParallelism = Math.Max(
        1, Environment.ProcessorCount / 2)
    };

    public void Run(Report report)
    {
        var seeds = Survival.SeedsOr("1-40");
        var isTogether = Environment.GetEnvironmentVariable("TESSARY_TOGETHER") is not null;
        var steps = int.Parse(Environment.GetEnvironmentVariable("TESSARY_STEPS") ?? "600");
        HashSet<string> seen = [], unseen = [], sent = [];
        HashSet<GameStateId> entered = [];
        var failed = 0;
        if (isTogether)
        {
            Parallel.ForEach(seeds.Chunk(2), SideBySide, pair => Tell(pair[0], Survival.RunTogether(pair[0], steps)));
            report.Figure("pairs that failed", failed, "", 0);
            return;
        }

        Parallel.ForEach(seeds, SideBySide, seed =>
        {
            using var survival = new Survival(seed);
            survival.Run(steps);
            lock (seen)
            {
                seen.UnionWith(survival.Seen);
                unseen.UnionWith(survival.Unseen);
                sent.UnionWith(survival.Sent);
                entered.UnionWith(survival.Entered);
            }

            Tell(seed, survival.Faults);
        });

        unseen.ExceptWith(seen);
        report.Figure("seeds that failed", failed, "", 0);
        report.Figure("windows opened", seen.Count, $"of {seen.Count + unseen.Count}");
        var unsent = Survival.Requests.Except(sent).Order().ToList();
        report.Figure("requests sent", sent.Count, $"of {sent.Count + unsent.Count}");
        Console.WriteLine($"  screens entered: {string.Join(' ', entered.Order())}");
        Console.WriteLine($"  never opened: {string.Join(' ', unseen.Order())}");
        Console.WriteLine($"  never sent: {string.Join(' ', unsent)}");

        void Tell(int seed, List<string> faults)
        {
            if (faults.Count == 0)
                return;
            lock (seen)
            {
                failed++;
                Console.WriteLine($"  Seed {seed} failed. To play it again: {Survival.Command(seed, steps, isTogether)}");
                faults.ForEach(fault => Console.WriteLine($"FAULT {fault}"));
            }
        }
    }
}
