namespace Tessary.World.Features;

/// <summary>Sells a few goods at fixed prices. Each player gets different offers, which change every few hours.</summary>
internal static class Wholesaler
{
    private const int Period = 3 * 3600;

    public static WholesalerVO Describe(Turn turn)
    {
        var visit = Visit(turn);
        return new WholesalerVO
        {
            remainingTime = (int)(Period - turn.Now % Period),
            npcTrades = Offers(turn).FindAll(offer => !visit.Bought.Contains(offer.id)),
        };
    }

    public static void Sell(Turn turn, int offerId)
    {
        var visit = Visit(turn);
        if (Offers(turn).Find(offer => offer.id == offerId) is not { } offer || visit.Bought.Contains(offerId))
            throw new RefusalException("Sold out", "The wholesaler no longer has that offer.");
        var (currency, price) = offer switch
        {
            { need: { } need } => (need.good_id, need.value),
            { money: > 0 } => (Resources.Money, offer.money),
            _ => (Resources.Supplies, offer.supplies),
        };
        Treasury.Pay(turn.City, currency, price);
        Treasury.Receive(turn.City, offer.offer.good_id, offer.offer.value);
        visit.Bought.Add(offerId);
        turn.Did(offer.need is null ? new Traded(offer.offer.good_id, offer.offer.value) : new Traded(currency, price));
    }

    private static WholesaleVisit Visit(Turn turn)
    {
        var period = turn.Now / Period;
        if (turn.City.WholesaleVisit.Period != period)
            turn.City.WholesaleVisit = new WholesaleVisit { Period = period };
        return turn.City.WholesaleVisit;
    }

    private static List<NPCTradeVO> Offers(Turn turn)
    {
        var period = turn.Now / Period;
        var chance = new Random(unchecked((int)period * 31 + turn.PlayerId + turn.Realm.Seed));
        var most = Research.ChapterOf(turn.City) switch { < 3 => 1, < 6 => 2, _ => 3 };
        var goods = Array.FindAll(Good.All, good => good.Quality <= most);
        return
        [
            .. Enumerable.Range(0, chance.Next(7, 19)).Select(place =>
            {
                var good = goods[chance.Next(goods.Length)];
                var amount = 10 * chance.Next(1, 4 + 2 * most);
                var worth = amount * TradeRules.WorthOf(good.Id);
                var other = goods.Where(each => each != good && each.Quality == good.Quality).ElementAt(chance.Next(2));
                var offer = new NPCTradeVO
                {
                    id = (int)(period % 100_000) * 100 + place,
                    offer = new CityGoodVO { good_id = good.Id, value = amount },
                };
                switch (place % 3)
                {
                    case 0:
                        offer.money = (int)(60 * worth);
                        break;
                    case 1:
                        offer.supplies = (int)(6 * worth);
                        break;
                    default:
                        offer.need = new CityGoodVO { good_id = other.Id, value = 2 * amount };
                        break;
                }

                return offer;
            }),
        ];
    }
}
