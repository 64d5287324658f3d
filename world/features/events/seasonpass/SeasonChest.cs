namespace Tessary.World.Features;

/// <summary>The chests of a season. All seasons have the same chests.</summary>
internal static class SeasonChest
{
    public const string Blessings = "season_blessing";

    public const int PassPrice = 950, PassExperience = 500;

    /// <summary>
    /// The chests that cost one blessing each. Players get blessings for experience beyond the season's last level. The last
    /// chest needs the pass.
    /// </summary>
    public static readonly (string Name, (int Percent, Reward Reward)[] Contents)[] Blessed =
    [
        ("Chest of Abundance",
        [
            (40, Reward.Flexible("coins", 3)), (35, Reward.Flexible("supplies", 3)), (25, Reward.Flexible("goods", 3)),
        ]),
        ("Chest of Insight",
        [
            (50, Reward.Of(Resources.Knowledge, 8)), (30, Reward.Kit("tome_wisdom")), (20, Reward.Kit("tome_trade", 2)),
        ]),
        ("Chest of Wonders",
        [
            (40, Reward.Of(Resources.Premium, 60)), (30, Reward.Kit("tome_beauty")), (30, Reward.Building("Culture4")),
        ]),
    ];

    public static readonly (int Percent, Reward Reward)[] Daily =
    [
        (30, Reward.Flexible("coins")), (30, Reward.Flexible("supplies")), (20, Reward.Flexible("goods")),
        (15, Reward.Of(Resources.Knowledge, 4)), (5, Reward.Of(Resources.Premium, 25)),
    ];

    /// <summary>What the daily chest holds in addition for players with the season pass.</summary>
    public static readonly Reward DailyBonus = Reward.Of(Resources.Knowledge, 2);

    public static string DailyId(string season) => $"event_chest_daily_{season}";

    public static string PassId(string season) => $"season_pass_option_1_{season}";

    public static string BlessedId(int chest, string season) => $"season_blessing_{chest}_{season}";
}
