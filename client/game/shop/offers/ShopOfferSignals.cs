namespace Tessary.Client.Game.Shop.Offers;

public sealed class ShopOffersUpdatedSignal : Signal<ShopOffersUpdatedSignal>;

/// <summary>Fires when the first of the current offers ends. The argument is the ended offer.</summary>
public sealed class ShopOffersExpiredSignal : Signal<ShopOffersExpiredSignal, IOffer>;

public sealed class InGameOffersModelUpdatedSignal : Signal<InGameOffersModelUpdatedSignal>;
