namespace Tessary.Client.Game.Shop.Payment;

/// <summary>A store that handles payments. It answers requests through a <see cref="NativeProviderCallbackReceiver"/>.</summary>
public interface IProviderWrapper
{
    PaymentProviderTag ProviderTag { get; }

    void Initialize(string listenerPath);

    void Connect(PaymentConfiguration configuration);

    void Disconnect();

    bool IsConnected();

    void RequestProducts(IReadOnlyList<string> productIds);

    /// <param name="productToReplace">The earlier subscription that the new purchase replaces.</param>
    void Purchase(PaymentPurchase purchase, PaymentProduct? productToReplace = null);

    void Consume(PaymentPurchase purchase);

    /// <param name="autoResolve">
    /// If true, the store delivers the pending purchases before it answers. If false, the store only lists them.
    /// </param>
    void RequestPendingPurchases(bool autoResolve);

    string CreateSessionTrackingId();
}

/// <typeparam name="TReceiver">The component that receives the store's answers.</typeparam>
public interface IProviderWrapper<in TReceiver> : IProviderWrapper where TReceiver : NativeProviderCallbackReceiver
{
    void SetNativeCallbackReceiver(TReceiver receiver);
}
