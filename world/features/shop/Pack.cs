namespace Tessary.World.Features;

/// <summary>Something that the shop sells for play money.</summary>
/// <param name="Cents">The price, in cents of play money.</param>
internal sealed record Pack(string Id, int Diamonds, int Cents, string Title = "", params Reward[] Rewards)
{
    /// <summary>How many percent more diamonds the pack of the week brings.</summary>
    public const int Bonus = 20;

    private const int Day = 86_400, Week = 7 * Day;

    public static readonly Pack[] Diamond =
    [
        new("diamonds_1", 100, 99),
        new("diamonds_2", 250, 229),
        new("diamonds_3", 550, 499),
        new("diamonds_4", 1_200, 999),
        new("diamonds_5", 2_500, 1_999, "", Reward.Of(Resources.Knowledge, 10)),
        new("diamonds_6", 4_000, 2_999),
        new("diamonds_7", 7_000, 4_999, "", Reward.Kit("tome_trade"), Reward.Flexible("coins", 2)),
        new("diamonds_8", 15_000, 9_999),
    ];

    public static readonly Pack[] Packages =
    [
        new("package_builder", 300, 499, "Builder's Chest",
            Reward.Flexible("coins", 3), Reward.Flexible("supplies", 3), Reward.Flexible("goods", 2)),
        new("package_scholar", 500, 899, "Scholar's Chest",
            Reward.Of(Resources.Knowledge, 25), Reward.Kit("tome_wisdom"), Reward.Kit("tome_beauty")),
    ];

    /// <summary>Sold only while a season runs, and only on some days of the week.</summary>
    public static readonly Pack Season = new(SeasonPass.Offer, 300, 1_299, "Season Pass", SeasonPass.WithPass);

    public static IEnumerable<Pack> All => [.. Diamond, .. Packages, Season];

    public static Pack? Find(string? id) => Array.Find([.. All], pack => pack.Id == id);

    /// <summary>How many percent more diamonds the player gets. Each week, a different pack has the bonus.</summary>
    public int BonusAt(long now)
    {
        Pack[] plain = [.. Diamond.Where(pack => pack.Rewards.Length == 0)];
        return plain[now / Week % plain.Length] == this ? Bonus : 0;
    }

    public static int BonusEnd(long now) => (int)((now / Week + 1) * Week);
}
