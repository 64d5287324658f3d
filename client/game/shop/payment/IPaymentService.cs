namespace Tessary.Client.Game.Shop.Payment;

/// <summary>All stores that the game buys from, as if they were one. Every call is answered through the callbacks.</summary>
public interface IPaymentService
{
    /// <summary>Whether every store is within reach.</summary>
    bool IsConnected();

    void Initialize(IPaymentGameCallbacks gameCallbacks);

    void Connect(PaymentConfiguration configuration);

    /// <summary>Nothing that was asked before is answered any more.</summary>
    void Disconnect();

    /// <param name="productIds">For each registered store.</param>
    void RequestProducts(IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> productIds);

    /// <param name="productToReplace">The subscription that ends with the purchase.</param>
    void Purchase(PaymentPurchase purchase, PaymentProduct? productToReplace = null);

    /// <summary>Has what was paid for delivered.</summary>
    void Consume(PaymentPurchase purchase);

    /// <param name="autoResolve">Whether each is submitted, and so consumed, before the answer.</param>
    void RequestPendingPurchases(bool autoResolve);

    string CreateSessionTrackingId();

    IReadOnlyList<PaymentProviderTag> GetRegisteredProviders();
}
