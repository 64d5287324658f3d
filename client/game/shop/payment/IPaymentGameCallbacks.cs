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

    /// <summary>The stores have tried to deliver all pending purchases.</summary>
    void OnContinuePendingPurchaseFinished();

    /// <summary>The player has paid. The game must now request the delivery with <see cref="IPaymentService.Consume"/>.</summary>
    void OnPurchaseSubmittedToWallet(PaymentPurchase purchase);

    void OnPurchaseCancelled(PaymentPurchase purchase);

    void OnPurchaseFailed(PaymentPurchase purchase, PaymentError error);

    void OnPurchasePending(PaymentPurchase purchase);

    void OnConsumeSuccess(PaymentPurchase purchase);

    void OnConsumeFailed(PaymentPurchase purchase, PaymentError error);
}
