namespace Tessary.World.Features;

internal static class AdventurePrizes
{
    private static readonly Reward[][] Stages =
    [
        [Reward.Of(Resources.Knowledge, 10), Reward.Of("spell_supply_production_boost_1", 2), Reward.Of(Wonders.BrokenShards, 5)],
        [Reward.Of(Resources.Knowledge, 15), Reward.Of(Spells.Knowledge, 1), Reward.Of(Wonders.BrokenShards, 10)],
        [Reward.Of(Resources.Premium, 50), Reward.Of("blueprint", 1), Reward.Of(Spells.Knowledge, 3)],
    ];

    /// <summary>The prizes of fellowships, each with the last rank that gets them.</summary>
    private static readonly (int Rank, Reward[] Rewards)[] Ranks =
    [
        (1, [Reward.Of(Resources.Premium, 100), Reward.Of("blueprint", 1)]),
            (3, [Reward.Of(Resources.Premium, 60), Reward.Of(Spells.Knowledge, 2)]),
        (10, [Reward.Of(Resources.Premium, 30), Reward.Of(Spells.Knowledge, 1)]),
        (int.MaxValue, [Reward.Of(Resources.Knowledge, 5)]),
    ];

    public static Reward[] OfStage(int stage) => Stages.ElementAtOrDefault(stage - 1) ?? [];

    public static Reward[] OfRank(int rank) => Ranks.First(each => rank <= each.Rank).Rewards;

    public static List<StageRewardVO> Records(City city) =>
        [.. Stages.Select(rewards => new StageRewardVO { rewards = [.. rewards.Select(reward => reward.Record(city))] })];
}
