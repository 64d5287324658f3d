namespace Tessary.World.Features;

/// <summary>A level of a season. The player picks one of its rewards.</summary>
/// <param name="Cost">The experience needed to get from the previous level to this one.</param>
internal sealed record SeasonLevel(int Cost, bool NeedsPass, params Reward[] Rewards)
{
    public static readonly SeasonLevel[] All =
    [
        Free(0, Reward.Flexible("coins")),
        Free(100, Reward.Flexible("supplies")),
        Pass(100, Reward.Of(Resources.Knowledge, 5)),
        Free(100, Reward.Flexible("goods"), Reward.Of(Resources.Knowledge, 3)),
        Free(100, Reward.Kit("tome_trade")),
        Pass(150, Reward.Of(Resources.Premium, 40)),
        Free(150, Reward.Flexible("coins")),
        Pass(150, Reward.Building("Culture1"), Reward.Building("Culture2")),
        Free(150, Reward.Of(Resources.Knowledge, 4)),
        Free(200, Reward.Building("Culture3"), Reward.Kit("tome_wisdom", 2)),
        Pass(200, Reward.Flexible("goods", 3)),
        Free(200, Reward.Flexible("supplies", 2)),
        Pass(200, Reward.Kit("tome_wisdom")),
        Free(250, Reward.Of("relic_marble", 5), Reward.Of("relic_planks", 5)),
        Free(250, Reward.Of(Resources.Premium, 60)),
        Pass(250, Reward.Kit("tome_trade", 2)),
        Free(250, Reward.Flexible("coins", 2)),
        Pass(300, Reward.Of(Resources.Knowledge, 10)),
        Free(300, Reward.Flexible("goods", 2), Reward.Flexible("supplies", 2)),
        Free(300, Reward.Kit("tome_beauty")),
        Pass(300, Reward.Of(Resources.Premium, 80)),
        Free(350, Reward.Of(Resources.Knowledge, 6)),
        Pass(350, Reward.Building("Culture3")),
        Free(350, Reward.Flexible("coins", 3), Reward.Flexible("supplies", 3)),
        Free(350, Reward.Building("Culture4"), Reward.Of(Resources.Premium, 75)),
        Pass(400, Reward.Kit("tome_wisdom", 3)),
        Free(400, Reward.Flexible("goods", 3)),
        Pass(400, Reward.Of(Resources.Premium, 120)),
        Free(400, Reward.Of(Resources.Knowledge, 10)),
        Pass(450, Reward.Kit("tome_beauty", 2), Reward.Building("Culture4")),
    ];

    public static int Total { get; } = All.Sum(level => level.Cost);

    /// <summary>How many levels a player with this much experience has reached. The first level costs nothing.</summary>
    public static int ReachedWith(int experience)
    {
        var reached = 0;
        while (reached < All.Length && experience >= All[reached].Cost)
            experience -= All[reached++].Cost;
        return reached;
    }

    private static SeasonLevel Free(int cost, params Reward[] rewards) => new(cost, false, rewards);

    private static SeasonLevel Pass(int cost, params Reward[] rewards) => new(cost, true, rewards);
}
