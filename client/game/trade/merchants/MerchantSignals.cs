using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade.Merchants;

public sealed class MerchantsUpdatedSignal : Signal<MerchantsUpdatedSignal>;

/// <summary>The player has traded with a merchant. The parameter is what the player got.</summary>
public sealed class MerchantsFinishedTradeSuccessfullySignal : Signal<MerchantsFinishedTradeSuccessfullySignal, Resource>;
