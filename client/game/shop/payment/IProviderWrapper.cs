namespace Tessary.Client.Game.Shop.Payment;

/// <summary>One store. Whatever it is asked it answers later, through its receiver.</summary>
public interface IProviderWrapper
{
    PaymentProviderTag ProviderTag { get; }

    void Initialize(string listenerPath);

    void Connect(PaymentConfiguration configuration);

    void Disconnect();

    bool IsConnected();

    void RequestProducts(IReadOnlyList<string> productIds);

    /// <param name="productToReplace">The subscription that ends with the purchase.</param>
    void Purchase(PaymentPurchase purchase, PaymentProduct? productToReplace = null);

    void Consume(PaymentPurchase purchase);

    /// <param name="autoResolve">Whether each is also submitted, so that the game consumes it, before the answer.</param>
    void RequestPendingPurchases(bool autoResolve);

    string CreateSessionTrackingId();
}

/// <typeparam name="TReceiver">Hears this store's answers.</typeparam>
public interface IProviderWrapper<in TReceiver> : IProviderWrapper where TReceiver : NativeProviderCallbackReceiver
{
    void SetNativeCallbackReceiver(TReceiver receiver);
}
