using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

/// <summary>The products have new prices, or the request for the products has failed.</summary>
public sealed class PremiumShopProductsUpdatedSignal : Signal<PremiumShopProductsUpdatedSignal>;

public sealed class PremiumShopPurchaseFinishedSuccessfullySignal
    : Signal<PremiumShopPurchaseFinishedSuccessfullySignal, PaymentProduct>;

public sealed class PaymentShowWaitingScreenCallbackTriggeredSignal : Signal<PaymentShowWaitingScreenCallbackTriggeredSignal>;

public sealed class PaymentHideWaitingScreenCallbackTriggeredSignal : Signal<PaymentHideWaitingScreenCallbackTriggeredSignal>;
