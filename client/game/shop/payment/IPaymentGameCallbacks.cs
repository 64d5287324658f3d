namespace Tessary.Client.Game.Shop.Payment;

public interface IPaymentGameCallbacks
{
    void OnInitializationSuccess();

    void OnInitializationFailed(PaymentError error);

    void OnConnectSuccess();

    void OnConnectFailed(PaymentError error);

    void OnProductRequestSuccess(IReadOnlyList<PaymentProduct> products);

    void OnProductRequestFailed(PaymentError error);

    void OnPendingPurchaseRequestSuccess(IReadOnlyList<PaymentPurchase> purchases);

    void OnPendingPurchaseRequestFailed(PaymentError error);

    /// <summary>All purchases that were left unfinished have been submitted and consumed.</summary>
    void OnContinuePendingPurchaseFinished();

    /// <summary>It is paid and waits to be consumed.</summary>
    void OnPurchaseSubmittedToWallet(PaymentPurchase purchase);

    void OnPurchaseCancelled(PaymentPurchase purchase);

    void OnPurchaseFailed(PaymentPurchase purchase, PaymentError error);

    void OnPurchasePending(PaymentPurchase purchase);

    void OnConsumeSuccess(PaymentPurchase purchase);

    void OnConsumeFailed(PaymentPurchase purchase, PaymentError error);
}
