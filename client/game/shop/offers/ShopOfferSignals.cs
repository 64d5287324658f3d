namespace Tessary.Client.Game.Shop.Offers;

public sealed class ShopOffersUpdatedSignal : Signal<ShopOffersUpdatedSignal>;

/// <summary>The soonest of the current offers ran out.</summary>
public sealed class ShopOffersExpiredSignal : Signal<ShopOffersExpiredSignal, IOffer>;

public sealed class InGameOffersModelUpdatedSignal : Signal<InGameOffersModelUpdatedSignal>;
