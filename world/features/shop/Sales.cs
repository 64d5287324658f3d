namespace Tessary.World.Features;

/// <param name="Leads">The client's name for the screen that opens when the player clicks on the sale.</param>
internal sealed record Sale(int Id, string Kind, string Leads, long End);

/// <summary>Sales that last for one or more days. The days are counted from the creation of the world.</summary>
internal static class Sales
{
    public const string Chests = "chests_offer", Land = "expansions_discount_static_offer", Bazaar = "in_game_offer";
    private const int LandDiscount = 25;

    private const int Day = 86_400;

    /// <param name="founded">When the world was created, in Unix seconds.</param>
    public static List<Sale> At(long now, long founded)
    {
        List<Sale> sales = [new(1, Chests, "cashShopPackageTab", EndOf(3)), new(2, Bazaar, "inGameOffer", EndOf(2))];

        // Two days with this sale are followed by two days without it.
        if ((now - founded) / (2 * Day) % 2 == 0)
            sales.Add(new(3, Land, "constructionMenuExpansionsTab", EndOf(2)));

        // This sale runs on every third day.
        if ((now - founded) / Day % 3 == 0)
            sales.Add(new(5, Craftsmen.Offer, "constructionMenu", EndOf(1)));

        // On the last three days of each week, players can buy the season pass with play money instead of diamonds.
        if ((now - founded) / Day % 7 >= 4)
            sales.Add(new(4, SeasonPass.Offer, "cashShopPackageTab", EndOf(7)));
        return sales;

        long EndOf(int days) => founded + ((now - founded) / (days * Day) + 1) * days * Day;
    }

    public static int SecondsLeft(City city, string kind) =>
        (int)(city.Sales.Find(sale => sale.Kind == kind)?.End - city.Now ?? 0);

    /// <summary>The current discount on land, in percent. 0 without a sale.</summary>
    public static int DiscountOnLand(City city) => city.Sales.Exists(sale => sale.Kind == Land) ? LandDiscount : 0;

    public static List<OfferVO> Describe(City city) =>
    [
        .. city.Sales.Select(sale => new OfferVO
        {
            id = sale.Id, offerId = sale.Kind, active = true, expirationTime = (int)sale.End,
            frontendOfferVO = new()
            {
                remainingTime = (int)(sale.End - city.Now),
                    cta = new() { targetId = sale.Kind == Craftsmen.Offer ? Craftsmen.GoalFor(city) : sale.Kind,
                        type = sale.Leads },
            },
        }),
    ];
}
