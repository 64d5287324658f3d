namespace Tessary.Client.Game.Trade;

/// <summary>The other players' offers have changed.</summary>
public sealed class TradeOffersUpdatedSignal : Signal<TradeOffersUpdatedSignal, IReadOnlyList<TradeOffer>>;

public sealed class OwnTradeOffersUpdatedSignal : Signal<OwnTradeOffersUpdatedSignal, IReadOnlyList<TradeOffer>>;

public sealed class NPCTradeOffersUpdatedSignal : Signal<NPCTradeOffersUpdatedSignal>;

/// <summary>The player has accepted another player's offer. The server has not confirmed the trade yet.</summary>
public sealed class TradeOfferAcceptedSignal : Signal<TradeOfferAcceptedSignal>;
