namespace Tessary.World.Features;

/// <summary>A chest that a fellowship wins for its points in a tournament.</summary>
/// <param name="Experience">The experience that the fellowship gets for the chest.</param>
internal sealed record TournamentChest(int Points, int Experience, bool IsBonus, params Reward[] Rewards)
{
    /// <summary>Stands for the relic of the good that the tournament is about, such as marble.</summary>
    private const string Relic = "relic_%theme%";

    private const string KnowledgeItem = "INS_KP_AW_1";

    public static readonly TournamentChest[] All =
    [
        new(50, 5, false, Reward.Of(Relic, 5)),
        new(120, 5, false, Reward.Of("spell_supply_production_boost_1", 1)),
        new(220, 10, false, Reward.Of(Relic, 8), Reward.Item(KnowledgeItem)),
        new(350, 10, false, Reward.Of("spell_neighborly_help_boost_1", 1)),
        new(520, 15, false, Reward.Of(Relic, 10), Reward.Of(Wonders.BrokenShards, 5)),
        new(720, 15, false, Reward.Of("spell_good_production_boost_1", 1), Reward.Item(KnowledgeItem)),
        new(960, 20, false, Reward.Of(Relic, 12)),
        new(1240, 20, false, Reward.Of(Spells.Knowledge, 1), Reward.Of(Wonders.BrokenShards, 5)),
        new(1560, 25, false, Reward.Of(Relic, 15), Reward.Item(KnowledgeItem, 2)),
        new(1920, 40, false, Reward.Of("blueprint", 1), Reward.Of(Relic, 20)),
        new(2350, 30, true, Reward.Of(Spells.Knowledge, 2), Reward.Of(Relic, 20)),
        new(2850, 35, true, Reward.Of(Wonders.BrokenShards, 15), Reward.Item(KnowledgeItem, 3)),
        new(3400, 50, true, Reward.Of("blueprint", 2), Reward.Of(Relic, 40)),
    ];

    public CheckpointVO Record => new()
    {
        points = Points,
        guildXP = Experience,
        bonus = IsBonus,
        rewards = [.. Rewards.Select(reward => reward.Record<RewardVO>((People?)null))],
    };

    /// <summary>
    /// The rewards of all chests that a fellowship wins with this number of points. Rewards of the same kind are added up.
    /// </summary>
    public static List<Reward> Won(int points, Good good) =>
    [
        .. All.Where(chest => chest.Points <= points).SelectMany(chest => chest.Rewards)
            .GroupBy(reward => (reward.Type, Id: reward.Id == Relic ? good.Relic : reward.Id))
            .Select(kind => new Reward(kind.Key.Type, kind.Key.Id, kind.Sum(reward => reward.Amount))),
    ];

    public static int ExperienceFor(int points) => All.Where(chest => chest.Points <= points).Sum(chest => chest.Experience);

    /// <summary>The number of points needed for the next chest, or 0 if there is none.</summary>
    public static int Next(int points) => All.FirstOrDefault(chest => chest.Points > points)?.Points ?? 0;

    /// <summary>The number of points that were needed for the last chest won, or 0 if there is none.</summary>
    public static int Reached(int points) => All.LastOrDefault(chest => chest.Points <= points)?.Points ?? 0;
}
