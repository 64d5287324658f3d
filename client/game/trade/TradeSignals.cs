namespace Tessary.Client.Game.Trade;

/// <summary>The other players' offers have changed.</summary>
public sealed class TradeOffersUpdatedSignal : Signal<TradeOffersUpdatedSignal, IReadOnlyList<TradeOffer>>;

public sealed class OwnTradeOffersUpdatedSignal : Signal<OwnTradeOffersUpdatedSignal, IReadOnlyList<TradeOffer>>;

public sealed class NPCTradeOffersUpdatedSignal : Signal<NPCTradeOffersUpdatedSignal>;

/// <summary>The player accepts an offer. The stock changes before the server has confirmed it.</summary>
public sealed class TradeOfferAcceptedSignal : Signal<TradeOfferAcceptedSignal>;
