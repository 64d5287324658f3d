namespace Tessary.World.Features;

internal sealed class ShopFeature : Feature
{
    private const int FirstChapterWithSales = 3;

    public override void CatchUp(Turn turn)
    {
        var city = turn.City;

        // New players see no sales, because they have enough to discover.
        var sales = Research.ChapterOf(city) < FirstChapterWithSales ? [] : Sales.At(turn.Now, turn.Realm.Origin.Founded);
        if (EventPlayRules.DoublePayback(turn) is { } doubled)
            sales.Add(doubled);
        if (SeasonPass.Running(turn) is null || city.SeasonPlay.HasPass)
            sales.RemoveAll(sale => sale.Kind == SeasonPass.Offer);
        if (Expansions.SquaresLeft(city) == 0)
            sales.RemoveAll(sale => sale.Kind == Sales.Land);
        if (city.Sales.SequenceEqual(sales))
            return;
        if (!sales.Exists(sale => sale.Kind == Sales.Bazaar && city.Sales.Contains(sale)))
            city.Bargains.Clear();
        city.Sales = sales;
    }

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Offers(turn), Manipulations(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        Manipulations(turn), Offers(turn),
            new ResponseInGameOfferServiceUpdateInGameOffers { ResponseData = Bargain.Describe(turn.City) },
    ];

    private static ResponseOfferServiceRefreshActiveOffers Offers(Turn turn) =>
        new() { ResponseData = Sales.Describe(turn.City) };

    private static ResponseValueManipulationServiceGetValueManipulations Manipulations(Turn turn) =>
        new() { ResponseData = Craftsmen.Describe(turn.City) };
}
