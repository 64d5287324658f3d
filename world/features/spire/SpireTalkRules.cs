namespace Tessary.World.Features;

/// <summary>Negotiations, in which players win an encounter of the spire by finding out which goods the spirits want.</summary>
internal static class SpireTalkRules
{
    /// <summary>The diamond price for missing goods is divided by this number.</summary>
    public const int PriceDivisor = 2;

    /// <summary>Describes the negotiation at the player's current encounter. If there is none yet, prepares a new one.</summary>
    public static SpireDiplomacyVO Describe(Turn turn, int point)
    {
        var climb = Climbing.AtEncounter(turn, point, SpireClimb.Available, SpireClimb.Diplomacy);
        return Record(climb, climb.Talk ??= Begin(turn, climb));
    }

    public static SpireDiplomacyVO Offer(Turn turn, int point, List<SpireDiplomacyChosenOptionVO>? offers, int turnNumber)
    {
        var climb = Climbing.AtEncounter(turn, point, SpireClimb.Available, SpireClimb.Diplomacy);
        if (climb.Talk is not { IsLost: false } talk || talk.Turn != turnNumber)
            throw new RefusalException("Too late", "The spirits have already answered.", RefusalException.JustEnded);
        var goods = GoodsAt(turn.City, climb, point);
        var open = Enumerable.Range(0, SpireTalk.Spirits).Where(spirit => !talk.IsPleased(spirit)).ToList();
        if (offers is null || !offers.Select(offer => offer?.slot ?? -1).Order().SequenceEqual(open)
            || offers.Exists(offer => offer.goodId != SpireRewards.Joker && !goods.ContainsKey(offer.goodId ?? "")))
            throw new RefusalException("Not an offer", "Offer each spirit that is still waiting one of the goods.");
        if (offers.Count(offer => offer.goodId == SpireRewards.Joker)
            + talk.Offers.Count(offer => offer.Good == SpireRewards.Joker) > 1)
            throw new RefusalException("Only once", "The golden word works once in a negotiation.");

        Pay(turn.City, offers.Select(offer => (offer.goodId, offer.goodId == SpireRewards.Joker ? 1 : goods[offer.goodId])));
        var wantedStill = offers.Where(offer => !IsRight(talk, offer)).Select(offer => talk.Wanted[offer.slot]).ToHashSet();
        talk.Offers.AddRange(offers.Select(offer => new SpireOffer(
            offer.slot, talk.Turn, offer.goodId,
            IsRight(talk, offer) ? SpireOffer.Correct
            : wantedStill.Contains(offer.goodId) ? SpireOffer.WantedByAnother
            : SpireOffer.WantedByNobody)));
        talk.Turn++;
        climb.State = SpireClimb.Diplomacy;
        var record = Record(climb, talk);
        if (talk.IsWon)
            Climbing.Win(turn, climb);
        return record;
    }

    public static SpireDiplomacyVO BuyTurn(Turn turn, int point, int boughtTurn)
    {
        var climb = Climbing.AtEncounter(turn, point, SpireClimb.Diplomacy);
        if (climb.Talk is not { IsLost: true } talk || boughtTurn != talk.Turns + 1)
            throw new RefusalException("Not needed", "You still have a turn left.", RefusalException.JustEnded);
        Treasury.Pay(turn.City, Resources.Premium, talk.PriceOfTurn);
        talk.Turns++;
        return Record(climb, talk);
    }

    /// <summary>The goods that the player may offer in an encounter. Their amounts do not change during a negotiation.</summary>
    public static Amounts GoodsAt(City city, SpireClimb climb, int point) =>
        point == climb.Point && climb.Talk?.Goods is { } goods
        ? goods : SpireTower.GoodsOf(city, SpireTower.NumberOf(climb.Level, point));

    /// <summary>Breaks off a negotiation. In the next one, the spirits' wishes are drawn anew.</summary>
    public static void Cancel(Turn turn, int point)
    {
        var climb = Climbing.AtEncounter(turn, point, SpireClimb.Available, SpireClimb.Diplomacy);
        climb.Talk = null;
        climb.State = SpireClimb.Available;
    }

    private static bool IsRight(SpireTalk talk, SpireDiplomacyChosenOptionVO offer) =>
        offer.goodId == SpireRewards.Joker || talk.Wanted[offer.slot] == offer.goodId;

    private static SpireTalk Begin(Turn turn, SpireClimb climb)
    {
        var goods = SpireTower.GoodsOf(turn.City, SpireTower.NumberOf(climb.Level, climb.Point));
        return new SpireTalk
        {
            Goods = goods,
            Wanted = [.. Enumerable.Range(0, SpireTalk.Spirits).Select(_ => goods.Keys.ElementAt(turn.Chance.Next(goods.Count)))],
        };
    }

    // Pays with goods, and with diamonds for missing goods. The price in diamonds is calculated in single precision, as in the
    // client.
    private static void Pay(City city, IEnumerable<(string Good, int Amount)> offered)
    {
        var costs = new Amounts();
        foreach (var (good, amount) in offered)
            costs[good] = costs.GetValueOrDefault(good) + amount;
        var missing = city.Stock.MissingFor(costs);
        if (missing.Keys.Any(good => Resources.RatioOf(good) == 0))
            throw new RefusalException("Not enough resources", "Your stores do not hold enough for that.");
        var price = missing.Sum(good => (int)MathF.Ceiling((float)Resources.RatioOf(good.Key) * good.Value / PriceDivisor));

        // The client has not asked the player about diamonds if it shows more goods than the city has.
        if (price > 0 && city.AgreedPremium is null)
            throw new PriceRisenException(price);
        Treasury.Pay(
            city, new Amounts(
                costs.Select(cost => KeyValuePair.Create(cost.Key, cost.Value - missing.GetValueOrDefault(cost.Key)))));
        if (price > 0)
            Treasury.Pay(city, Resources.Premium, price);
    }

    private static SpireDiplomacyVO Record(SpireClimb climb, SpireTalk talk) => new()
    {
        pointId = climb.Point,
        turn = talk.Turn,
        totalTurns = talk.Turns,
        state = talk.IsWon ? "won" : talk.IsLost ? "lost" : "in_progress",
        costsExtraTurn = talk.PriceOfTurn,
        slots =
        [
            .. Enumerable.Range(0, SpireTalk.Spirits).Select(spirit => new SpireDiplomacySlotVO
            {
                slot = spirit,
                history =
                [
                    .. talk.Offers.Where(offer => offer.Spirit == spirit).Select(offer => new SpireDiplomacySlotHistoryVO
                    {
                        goodId = offer.Good, turn = offer.Turn, result = offer.Answer,
                    }),
                ],
            }),
        ],
    };
}
