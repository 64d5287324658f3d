namespace Tessary.World.Features;

internal static class TradeService
{
    private const int Hour = 3600;

    public static List<PlayerTradeVO> GetOtherPlayersTrades(Turn turn, RequestTradeServiceGetOtherPlayersTrades _)
    {
        turn.Shared<Bazaar>().Refill(turn);
        return OfOthers(turn);
    }

    public static List<PlayerTradeVO> OfOthers(Turn turn) =>
    [
        .. from offer in turn.Shared<Bazaar>().Offers.Values
           where offer.Seller != turn.PlayerId && offer.Until > turn.Now
           && TradeRules.IsTradable(offer.Gives, TradeRules.TraderLevel(turn.City))
           let seller = turn.Players.Find(offer.Seller)
           where seller is not null
           select Describe(turn, offer, seller),
    ];

    public static List<PlayerTradeVO> GetOwnPlayerTrades(Turn turn, RequestTradeServiceGetOwnPlayerTrades _) => Own(turn);

    public static List<PlayerTradeVO> Own(Turn turn) =>
        [.. turn.Shared<Bazaar>().Of(turn.PlayerId).Select(offer => Describe(turn, offer, turn.Player))];

    public static PlayerTradeVO CreateTrade(Turn turn, RequestTradeServiceCreateTrade request)
    {
        var gives = request.offer;
        var wants = request.demand;
        if (!TradeRules.AreTradable(turn.City, gives, wants))
            throw new RefusalException("No such trade", "The trader cannot offer that.");
        if (!Array.Exists(TradeRules.Tiers, tier => tier.Contains(gives.good_id) && tier.Contains(wants.good_id)))
            throw new RefusalException("No such trade", "Goods are traded only for goods of their own kind.");
        var fair = gives.value * TradeRules.WorthOf(gives.good_id) / TradeRules.WorthOf(wants.good_id);
        if (wants.value < Math.Floor(fair * TradeRules.MinRatio) || wants.value > Math.Ceiling(fair * TradeRules.MaxRatio))
            throw new RefusalException("Unfair offer", "The price lies outside of what the traders allow.");
        var bazaar = turn.Shared<Bazaar>();
        if (bazaar.Of(turn.PlayerId).Count() >= TradeRules.MostOffers)
            throw new RefusalException("Too many offers", "Take one of your offers back first.");

        Treasury.Pay(turn.City, gives.good_id, gives.value);
        var offer = bazaar.Add(new Offer
        {
            Seller = turn.PlayerId,
            Gives = gives.good_id,
            GivesAmount = gives.value,
            Wants = wants.good_id,
            WantsAmount = wants.value,
            Until = turn.Now + 48 * Hour,

            // Computer-run players accept cheap and small offers sooner. They never pay more than the goods are worth, because
            // players could otherwise multiply their goods without end.
            TakenAt = wants.value <= fair
                ? turn.Now + (long)(Hour / 6 * Math.Min(1, gives.value / 100.0) * (1 + 5 * wants.value / fair))
                : 0,
        });
        TradeFeature.Expect(turn);
        turn.Players.TellEverybody();
        return Describe(turn, offer, turn.Player);
    }

    public static bool CancelTrade(Turn turn, RequestTradeServiceCancelTrade request)
    {
        var offers = turn.Shared<Bazaar>().Offers;
        if (!offers.TryGetValue(request.tradeId, out var offer) || offer.Seller != turn.PlayerId)
            return false;
        offers.Remove(offer.Id);
        Treasury.Receive(turn.City, offer.Gives, offer.GivesAmount);
        TradeFeature.Expect(turn);
        turn.Players.TellEverybody();
        return true;
    }

    /// <summary>Returns false and changes nothing if the offer is gone, or if the player cannot accept or pay it.</summary>
    public static bool AcceptPlayerTrade(Turn turn, RequestTradeServiceAcceptPlayerTrade request)
    {
        var offers = turn.Shared<Bazaar>().Offers;
        if (!offers.TryGetValue(request.tradeId, out var offer) || offer.Seller == turn.PlayerId || offer.Until <= turn.Now
            || turn.Players.Find(offer.Seller) is not { } seller
            || !TradeRules.IsTradable(offer.Gives, TradeRules.TraderLevel(turn.City)))
            return false;
        var price = offer.WantsAmount + (TradeRules.IsDiscovered(turn, seller) ? 0 : TradeRules.FeeOf(turn.City, offer));
        if (turn.City.Stock[offer.Wants] < price)
            return false;
        offers.Remove(offer.Id);
        Treasury.Pay(turn.City, offer.Wants, price);
        Treasury.Receive(turn.City, offer.Gives, offer.GivesAmount);
        turn.Did(new Traded(offer.Wants, price));
        if (!Locals.IsLocal(seller.Id))
            Settle(turn.For(seller.Id), offer, turn.PlayerId);
        turn.Players.TellEverybody();
        return true;
    }

    public static WholesalerVO GetNPCOffers(Turn turn, RequestTradeServiceGetNPCOffers _) => Wholesaler.Describe(turn);

    public static WholesalerVO AcceptNpcOffer(Turn turn, RequestTradeServiceAcceptNpcOffer request)
    {
        Wholesaler.Sell(turn, request.offerId);
        return Wholesaler.Describe(turn);
    }

    /// <summary>Gives the seller the goods that the buyer has paid, and a message about the trade.</summary>
    public static void Settle(Turn seller, Offer offer, int buyer)
    {
        Notifier.Tell(seller, new Notice
        {
            Type = Notice.TradeAccepted,
            Player = buyer,
            Gave = offer.Gives,
            GaveAmount = offer.GivesAmount,
            Got = offer.Wants,
            GotAmount = offer.WantsAmount,
        });
        Treasury.Receive(seller.City, offer.Wants, offer.WantsAmount);
        seller.Did(new Traded(offer.Gives, offer.GivesAmount));
        TradeFeature.Expect(seller);
    }

    private static PlayerTradeVO Describe(Turn turn, Offer offer, Player seller)
    {
        var isDiscovered = seller.Id == turn.PlayerId || TradeRules.IsDiscovered(turn, seller);
        return new PlayerTradeVO
        {
            id = offer.Id,
            offer = new CityGoodVO { good_id = offer.Gives, value = offer.GivesAmount },
            need = new CityGoodVO { good_id = offer.Wants, value = offer.WantsAmount },
            trader = PlayerRecords.Of(turn, seller),
            expiresIn = (int)Math.Max(0, offer.Until - turn.Now),
            traderDiscovered = isDiscovered,
            feeRequired = !isDiscovered,
            isNewMerchantTrade = offer.IsMerchants,
        };
    }
}
