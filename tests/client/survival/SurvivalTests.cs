namespace Tessary.Client.Tests.Survival;

/// <summary>The long run, over many seeds, is among the benchmarks.</summary>
public sealed class SurvivalTests
{
    [Fact]
    public void Random_play_in_a_world_full_of_trouble_ends_with_what_the_world_holds()
    {
        using var survival = new Survival(seed: 11);

        survival.Run(steps: 60);

        Assert.True(survival.Faults.Count == 0, string.Join("\n\n", survival.Faults));
    }
}
