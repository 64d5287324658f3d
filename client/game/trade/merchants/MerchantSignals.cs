using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade.Merchants;

public sealed class MerchantsUpdatedSignal : Signal<MerchantsUpdatedSignal>;

/// <summary>Tells what the player has got.</summary>
public sealed class MerchantsFinishedTradeSuccessfullySignal : Signal<MerchantsFinishedTradeSuccessfullySignal, Resource>;
