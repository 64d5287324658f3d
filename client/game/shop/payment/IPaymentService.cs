namespace Tessary.Client.Game.Shop.Payment;

/// <summary>A store. It answers every call later, through the callbacks.</summary>
public interface IPaymentService
{
    bool IsConnected();

    void Initialize(IPaymentGameCallbacks gameCallbacks);

    void Connect();

    /// <summary>Nothing that was asked before is answered any more.</summary>
    void Disconnect();

    void RequestProducts(IReadOnlyList<string> productIds);

    void Purchase(PaymentPurchase purchase);

    /// <summary>Has what was paid for delivered.</summary>
    void Consume(PaymentPurchase purchase);

    /// <summary>Answers when all purchases that were left unfinished have been submitted and consumed.</summary>
    void RequestPendingPurchases();

    string CreateSessionTrackingId();
}
