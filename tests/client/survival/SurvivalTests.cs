namespace Tessary.Client.Tests.Survival;

/// <summary>A few seeds, which TESSARY_SEEDS may choose. The long run, over many of them, is among the benchmarks.</summary>
public sealed class SurvivalTests
{
    private const int Steps = 60;

    public static TheoryData<int> Seeds => [.. Survival.SeedsOr("11")];

    [Theory, MemberData(nameof(Seeds))]
    public void Random_play_in_a_world_full_of_trouble_ends_with_what_the_world_holds(int seed)
    {
        using var survival = new Survival(seed);

        survival.Run(Steps);

        Assert.True(survival.Faults.Count == 0, $"{Survival.Command(seed, Steps)}\n\n{string.Join("\n\n", survival.Faults)}");
    }
}
