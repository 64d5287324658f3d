namespace Tessary.World.Features;

/// <summary>
/// The prices in diamonds. The client also calculates most of them, with less precision, from constants that the server sends.
/// </summary>
internal static class Prices
{
    public const int KnowledgePoint = 20;

    /// <summary>
    /// After the last level of a season, a player gets a blessing each time they have earned this much more experience.
    /// </summary>
    public const int Blessing = 500;

    private const int BrokenShard = 15, BrokenShardBase = 10;

    public const double HurryBase = 2;
    public const double HurryExponent = 0.6;

    private static readonly string[] Hurried =
    [
        "construction", "manual_production", "crafting_production", "spell_production", "spire_open_gate", "merchant_cooldown",
        "skip_order_cooldown",
    ];

    /// <summary>
    /// The ways to buy one knowledge point, by package id. Each purchase raises the package's price by <c>Increase</c>.
    /// </summary>
    public static readonly Dictionary<int, (string Resource, int Cost, int Increase)> KnowledgePackages = new()
    {
        [1] = (Resources.Money, 2000, 500),
        [2] = (Resources.Supplies, 400, 100),
        [3] = (Resources.Premium, KnowledgePoint, 0),
    };

    /// <summary>The price for skipping a waiting time, such as that of a construction.</summary>
    public static int OfHurrying(long seconds) =>
        (int)Math.Round(HurryBase + Math.Pow(Math.Max(0, seconds) / 60.0, HurryExponent));

    public static int OfMissing(Amounts missing) =>
        (int)MathF.Ceiling(missing.Aggregate(0f, (sum, amount) => sum + (float)Resources.RatioOf(amount.Key) * amount.Value));

    public static int OfBrokenShards(int missing) => BrokenShardBase + BrokenShard * missing;

    public static int OfExpansion(int bought) => 100 + 50 * bought;

    public static List<PremiumPriceVO> Records() =>
    [
        .. Hurried.Select(wait => Price($"instant_{wait}_base", HurryBase)),
        .. Hurried.Select(wait => Price($"instant_{wait}_modifier", HurryExponent)),
        Price("min_premium_training_costs", HurryBase), Price("b_premium_expo_insfin_training", HurryExponent),
        Price("b_premium_expo2_insfin_training", 0), Price("b_premium_healing_modificator", 1),
        Price("premium_base_scouting", HurryBase), Price("premium_expo_scouting", HurryExponent),
        Price("buy_knowledge_point", KnowledgePoint), Price("aw_knowledge_point_cost", KnowledgePoint),
        Price("buy_broken_shard", BrokenShard), Price("base_buy_broken_shard", BrokenShardBase), Price("inflationConstant", 1),
    ];

    public static BasicValuesVO[] BasicValues() =>
    [
        new() { id = "bv_runeshards_kpvalue_self", value = 10 },
        new() { id = "bv_runeshards_kpvalue_others", value = 15 },
        new() { id = "season_pass_season_blessing_cost", value = Blessing },
        new() { id = "contributionsOverviewLimit", value = 50 },
    ];

    private static PremiumPriceVO Price(string name, double value) => new() { feature_id = name, premium_price = value };
}
