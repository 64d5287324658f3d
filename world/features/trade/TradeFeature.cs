using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class TradeFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("Merchants", MerchantService.Terms())];

    /// <summary>Updates <see cref="City.NextTradeTaken"/> after the player's trade offers have changed.</summary>
    public static void Expect(Turn turn) => turn.City.NextTradeTaken =
        turn.Shared<Bazaar>().Of(turn.PlayerId).Select(EndOf).DefaultIfEmpty().Min();

    public override void CatchUp(Turn turn)
    {
        MerchantService.LetOthersTrade(turn);
        MerchantService.WelcomeBack(turn);
        EndOffers(turn, turn.Now);

        // An open window must not go on showing offers that nobody can accept any more. A correction leaves them out, but adds no
        // new ones, because its turn is never saved.
        if (!turn.IsAsking || turn.NeedsLists || !turn.Shared<Bazaar>().HasExpired(turn.Now))
            return;
        turn.Shared<Bazaar>().Refill(turn);
        turn.Players.TellEverybody();
    }

    /// <summary>Settles the player's trade offers that have ended by a given time, which may lie in the past.</summary>
    public static void EndOffers(Turn turn, long until)
    {
        if (turn.City.NextTradeTaken == 0 || turn.City.NextTradeTaken > until)
            return;
        var offers = turn.Shared<Bazaar>().Offers;
        foreach (var offer in offers.Values.Where(each => each.Seller == turn.PlayerId && EndOf(each) <= until).ToList())
        {
            offers.Remove(offer.Id);
            if (offer.TakenAt > 0)
                TradeService.Settle(turn, offer, Locals.IdAt(offer.Id % Locals.Count));
            else
                Treasury.Receive(turn.City, offer.Gives, offer.GivesAmount);
        }

        Expect(turn);
    }

    public override bool UseOn(Turn turn, InstantItem item, TargetVO target) =>
        target is MerchantTargetVO { merchantId: var id } && item.SecondsSaved > 0
        && MerchantService.Hurry(turn, id, item.SecondsSaved);

    public override void StartUp(Turn turn, StartupVO data)
    {
        data.trade_fee_percentage = TradeRules.FeePercentage;
        data.trade_ratios = new TradeRatiosVO
        {
            trade_quality_ratio = TradeRules.QualityRatio,
            trade_min_ratio = TradeRules.MinRatio,
            trade_max_ratio = TradeRules.MaxRatio,
        };
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseTradeServiceGetOwnPlayerTrades { ResponseData = TradeService.Own(turn) },
        new ResponseMerchantServiceUpdateMerchants { ResponseData = MerchantService.Describe(turn) },
    ];

    // Fellows trade without a fee, so their offers change when a player joins or leaves. A potion lowers the fee for a while.
    public override IEnumerable<ServerResponse> Lists(Turn turn) =>
        !turn.NeedsLists
        && turn.Before.Shared<Bazaar>().Offers.Keys.ToHashSet().SetEquals(turn.Shared<Bazaar>().Offers.Keys)
        && FellowsOf(turn.Before).SetEquals(FellowsOf(turn))
        && PotionKind.StrengthOf(turn.Earlier.City, PotionKind.Fee) == PotionKind.StrengthOf(turn.City, PotionKind.Fee)
            ? []
            : [new ResponseTradeServiceGetOtherPlayersTrades { ResponseData = TradeService.OfOthers(turn) }];

    private static HashSet<int> FellowsOf(Turn turn) =>
        turn.Players.FindFellowship(turn.Player.Fellowship)?.Members.Keys.ToHashSet() ?? [];

    private static long EndOf(Offer offer) => offer.TakenAt > 0 ? offer.TakenAt : offer.Until;
}
