using Tessary.Client.Tests.Survival;
using Tessary.World.Tests;

namespace Tessary.Benchmarks;

/// <summary>
/// Damages saved worlds at random, with flipped bits, lost pages and missing ends, and counts those in which the player cannot go
/// on playing. TESSARY_SEEDS selects the random seeds to try, such as "1-20000".
/// </summary>
internal sealed class SpoiledWorldBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        int failed = 0, restored = 0;
        var seeds = Survival.SeedsOr("1-400").ToList();
        Parallel.ForEach(seeds.Chunk(Math.Max(1, seeds.Count / Environment.ProcessorCount)), share =>
        {
            using var world = SpoiledWorld.FoundAsync().Result;
            foreach (var seed in share)
            {
                if (world.TryAsync(seed).Result is not { } fault)
                    continue;
                Interlocked.Increment(ref failed);
                Console.WriteLine($"FAULT {fault}");
            }

            Interlocked.Add(ref restored, world.Restored);
        });
        report.Figure("worlds that could not be played on", failed, "", 0);
        report.Figure("worlds whose copy had to help", restored, $"of {seeds.Count}");
    }
}
