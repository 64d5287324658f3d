namespace Tessary.Client.Game.Shop.Payment;

public interface IPaymentGameCallbacks
{
    void OnInitializationSuccess();

    void OnConnectSuccess();

    void OnConnectFailed(PaymentError error);

    void OnProductRequestSuccess(IReadOnlyList<PaymentProduct> products);

    void OnProductRequestFailed(PaymentError error);

    void OnPendingPurchaseRequestSuccess(int count);

    void OnPendingPurchaseRequestFailed(PaymentError error);

    /// <summary>It is paid and waits to be consumed.</summary>
    void OnPurchaseSubmittedToWallet(PaymentPurchase purchase);

    void OnPurchaseCancelled(PaymentPurchase purchase);

    void OnPurchaseFailed(PaymentPurchase purchase, PaymentError error);

    void OnPurchasePending(PaymentPurchase purchase);

    void OnConsumeSuccess(PaymentPurchase purchase);

    void OnConsumeFailed(PaymentPurchase purchase, PaymentError error);
}
