namespace Tessary.World.Features;

internal static class TradeRules
{
    public const int FeePercentage = 20;
    public const double QualityRatio = 4, MinRatio = 0.25, MaxRatio = 4;
    public const int MostOffers = 20;

    private const int SentientLevel = 3, AscendedLevel = 7;

    /// <summary>
    /// The three groups of goods: ordinary, sentient and ascended ones. Goods can only be traded for goods of the same group.
    /// </summary>
    public static readonly string[][] Tiers =
        [GoodsNamed(""), GoodsNamed("sentient"), GoodsNamed("ascended")];

    /// <summary>The value of a good, measured in goods of the lowest quality in its group.</summary>
    public static double WorthOf(string good) => Math.Pow(QualityRatio, QualityOf(good) - 1);

    public static int QualityOf(string good) =>
        Array.Find(Good.All, each => good.EndsWith(each.Id, StringComparison.Ordinal))!.Quality;

    /// <summary>Whether the good can be traded in a city whose trader building has this level.</summary>
    public static bool IsTradable(string good, int traderLevel) => Array.FindIndex(Tiers, tier => tier.Contains(good)) switch
    {
        0 => traderLevel > 0,
        1 => traderLevel >= SentientLevel + QualityOf(good) - 1,
        2 => traderLevel >= AscendedLevel + QualityOf(good) - 1,
        _ => false,
    };

    /// <summary>Whether the city's trader deals in both goods.</summary>
    public static bool AreTradable(City city, CityGoodVO? gives, CityGoodVO? wants) =>
        gives is { value: > 0 } && wants is { value: > 0 } && gives.good_id != wants.good_id
        && IsTradable(gives.good_id, TraderLevel(city)) && IsTradable(wants.good_id, TraderLevel(city));

    public static int TraderLevel(City city) => city.Find(Role.Trader) is { Finished: { } trader } ? trader.Level : 0;

    /// <summary>The fee for taking an offer. Computed in single precision, so that it is the same as in the client.</summary>
    public static int FeeOf(City buyer, Offer offer) =>
        (int)MathF.Ceiling(offer.WantsAmount * (FeePercentage / 100f + (float)-PotionKind.StrengthOf(buyer, PotionKind.Fee)));

    /// <summary>Whether the player can trade with the seller without a fee.</summary>
    public static bool IsDiscovered(Turn turn, Player seller)
    {
        if (seller.Fellowship != 0 && seller.Fellowship == turn.Player.Fellowship)
            return true;
        var (column, row) = turn.Players.CellOf(seller);
        return turn.City.Provinces.Exists(
            province => Math.Abs(province.Column - column) <= 1 && Math.Abs(province.Row - row) <= 1);
    }

    private static string[] GoodsNamed(string prefix) => [.. Good.All.Select(good => prefix + good.Id)];
}
