namespace Tessary.World.Features;

/// <summary>Something that the shop sells for diamonds during a bazaar, a sale that lasts two days.</summary>
/// <param name="Limit">How often a player can buy the offer during one bazaar. 0 for no limit.</param>
internal sealed record Bargain(int Id, Reward Reward, int FullPrice, int Discount = 0, int Limit = 0)
{
    private static readonly Bargain[] All =
    [
        new(1, Reward.Kit("tome_trade"), 200, Discount: 25, Limit: 3),
        new(2, Reward.Of(Resources.Knowledge, 10), 120),
        new(3, Reward.Building("Culture1"), 150, Discount: 40, Limit: 1),
        new(4, Reward.Flexible("goods", 2), 90, Limit: 5),
        new(5, Reward.Kit("tome_beauty"), 250, Limit: 1),
    ];

    private int Price => FullPrice - FullPrice * Discount / 100;

    public static List<InGameOfferVO> Describe(City city) => IsOpen(city) ? [.. All.Select(bargain => bargain.Record(city))] : [];

    public static RewardVO Buy(Turn turn, int id)
    {
        var city = turn.City;
        if (!IsOpen(city) || Array.Find(All, bargain => bargain.Id == id) is not { } chosen)
            throw new RefusalException("Not for sale", "This offer has ended.");
        if (!chosen.IsLeft(city))
            throw new RefusalException("Sold out", "You have bought all there was of it.");
        Treasury.Pay(city, Resources.Premium, chosen.Price);
        city.Bargains[id] = city.Bargains.GetValueOrDefault(id) + 1;
        return turn.Give(chosen.Reward)[0];
    }

    private static bool IsOpen(City city) => city.Sales.Exists(sale => sale.Kind == Sales.Bazaar);

    private bool IsLeft(City city) => Limit == 0 || city.Bargains.GetValueOrDefault(Id) < Limit;

    private InGameOfferVO Record(City city) => new()
    {
        id = Id,
        reward = Payout.InChapter(Reward, city).Record(city),
        fullPrice = FullPrice,
        discountPercentage = Discount,
        discountedPrice = Price,
        isLimited = Limit > 0,
        purchaseLimit = Limit,
        purchaseCount = city.Bargains.GetValueOrDefault(Id),
        canPurchase = IsLeft(city),
    };
}
