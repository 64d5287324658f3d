namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Tells the game what happens in the store.</summary>
public interface IShopCallbacks
{
    void OnInitialized();

    void OnConnected();

    void OnDisconnected();

    void OnProductsFetched(IReadOnlyList<PaymentProduct> products);

    void OnPendingPurchasesResolved(int amountPendingPurchasesProcessed);

    void OnShopOpened();

    void OnShopOpenSessionTrackingIdCreated(string sessionTrackingId);

    void OnBuySuccess(PaymentPurchase purchase);

    void OnBuyCancelled(PaymentPurchase purchase);

    void OnBuyFailed(PaymentError error, PaymentPurchase purchase);

    void OnPurchasePending(PaymentPurchase purchase);

    /// <summary>A purchase that was pending has been delivered.</summary>
    void OnPendingPurchaseConsumeSuccess(PaymentPurchase purchase);

    void ShowPaymentWaitingScreen();

    void HidePaymentWaitingScreen();

    /// <param name="step">What failed, such as "OnShopOpenedFailed".</param>
    void OnPaymentLibraryError(string step, PaymentError error);

    /// <summary>The store can't do what was requested, because it is in the wrong state.</summary>
    void OnInvalidStateTransitionRequested(ShopTriggers trigger, ShopStates currentState);
}
