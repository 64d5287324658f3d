namespace Tessary.World.Features;

/// <summary>The chests that players open with an event's own currency. Each event gives the chests names of its own.</summary>
internal static class EventChest
{
    public const string Currency = "event_currency_1", Payback = "event_payback", Charges = "episodic_reward_reroll_charge";
    public const string Exclusive = "episodic";
    public const int MostCharges = 3;

    public static readonly (int Price, int Payback, (int Percent, Reward Reward)[] Contents)[] Kinds =
    [
        (20, 1,
        [
            (35, Reward.Flexible("coins")), (30, Reward.Flexible("supplies")), (25, Reward.Of(Resources.Knowledge, 2)),
                (10, OfToday),
        ]),
        (38, 2,
        [
            (30, Reward.Flexible("supplies")), (30, Reward.Flexible("goods")), (25, Reward.Of(Resources.Knowledge, 3)),
                (15, OfToday),
        ]),
        (55, 3,
        [
            (30, Reward.Flexible("goods", 2)), (25, Reward.Of(Resources.Knowledge, 5)), (25, Reward.Kit("tome_trade")),
                (20, OfToday),
        ]),
        (72, 4,
        [
            (30, Reward.Of(Resources.Knowledge, 7)), (25, Reward.Kit("tome_wisdom")), (20, Reward.Building("Culture2")),
                (25, OfToday),
        ]),
        (88, 5,
        [
            (30, Reward.Kit("tome_wisdom")), (20, Reward.Building("Culture3")), (20, Reward.Of(Resources.Premium, 40)),
                (30, OfToday),
        ]),
    ];

    /// <summary>The prizes that players win one after another, each for a number of collected points.</summary>
    public static readonly (int Cost, Reward Reward)[] Prizes =
    [
        (10, Reward.Of(Resources.Premium, 100)), (10, MainPrize.Part(1)), (12, Reward.Kit("tome_beauty")),
        (12, Reward.Kit("tome_wisdom", 2)), (12, MainPrize.Part(0)), (14, Reward.Of(Resources.Knowledge, 20)),
        (14, Reward.Kit("tome_beauty")), (14, Reward.Of(Resources.Premium, 60)), (14, MainPrize.Part(2)),
        (14, Reward.Of(Resources.Knowledge, 15)), (14, Reward.Kit("tome_wisdom")), (14, Reward.Of(Resources.Premium, 50)),
    ];

    public static readonly (int Diamonds, int Amount)[] Packs = [(50, 50), (200, 225), (500, 625)];

    public static readonly Reward[] Exclusives =
    [
        Reward.Kit("tome_beauty"), Reward.Building("Culture3"), Reward.Of(Resources.Premium, 75),
            Reward.Of(Resources.Knowledge, 12),
        Reward.Kit("tome_wisdom", 2), Reward.Building("Culture4"), Reward.EveryDay(Resources.Premium, 10),
    ];

    /// <summary>The index of the first prize that players can win again after they have won all prizes.</summary>
    public const int FirstRepeated = 9;

    public static Reward OfToday => new(Exclusive, Exclusive);

    public static string Id(Theme theme, int kind) => $"{theme.Id}_chest_{kind}";

    public static string PrizeId(Theme theme, int prize) => $"{theme.Id}_prize_{prize}";

    public static string PackId(Theme theme, int pack) => $"{theme.Id}_tokens_{pack}";

    public static string ExchangeId(Theme theme) => $"episodic_reward_reroll_charge_chest_{theme.Id}";

    public static string PaidExchangeId(Theme theme) => $"episodic_reward_reroll_charge_premium_chest_{theme.Id}";

    /// <summary>The index in <see cref="Prizes"/> of the next prize for a player who has won that many prizes.</summary>
    public static int PrizeAfter(int won) =>
        won < Prizes.Length ? won : FirstRepeated + (won - Prizes.Length) % (Prizes.Length - FirstRepeated);
}
