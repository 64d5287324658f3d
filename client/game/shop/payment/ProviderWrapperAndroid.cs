/*
 * Translates the calls of PaymentService into named calls on a bridge, which may be
 * PlayMoneyStore. Answers don't come back through the wrapper: the bridge sends them to the
 * receiver's node. The method names are plain strings that must match those the bridge knows.
 */
namespace Tessary.Client.Game.Shop.Payment;

public sealed class AndroidNativeProviderCallbackReceiver : NativeProviderCallbackReceiver
{
    /// <summary>
    /// Equals the wrapper's tag, under which PaymentService keeps both the wrapper and its
    /// receiver.
    /// </summary>
    protected override PaymentProviderTag ProviderTag => PaymentProviderTag.Android;
}

/// <summary>Passes all requests on to the plug-in of the store.</summary>
public sealed class ProviderWrapperAndroid(INativeBridge bridge) : IProviderWrapper<AndroidNativeProviderCallbackReceiver>
{
    public PaymentProviderTag ProviderTag => PaymentProviderTag.Android;

    /// <summary>
    /// Does nothing, because the plug-in finds the receiver by the path that <see cref="Initialize"/> passes on.
    /// </summary>
    public void SetNativeCallbackReceiver(AndroidNativeProviderCallbackReceiver receiver)
    {
    }

    /// <summary>
    /// The path must lead to the node that PaymentService created for this tag, or the answers find
    /// no receiver.
    /// </summary>
    public void Initialize(string listenerPath) => bridge.Call("initialize", listenerPath);

    /// <summary>
    /// Objects and lists cross the bridge as JSON, while the path and the flag are passed as they
    /// are.
    /// </summary>
    public void Connect(PaymentConfiguration configuration) => bridge.Call("connect", configuration.ToJson());

    public void Disconnect() => bridge.Call("disconnect");

    public bool IsConnected() => bridge.Call<bool>("isConnected");

    public void RequestProducts(IReadOnlyList<string> productIds) => bridge.Call("requestProducts", productIds.ToJson());

    public void Purchase(PaymentPurchase purchase, PaymentProduct? productToReplace = null)
    {
        // Without a product to replace, the argument is left out instead of being passed as null,
        // so the bridge gets either one argument or two.
        if (productToReplace is null)
            bridge.Call("purchase", purchase.ToJson());
        else
            bridge.Call("purchase", purchase.ToJson(), productToReplace.ToJson());
    }

    public void Consume(PaymentPurchase purchase) => bridge.Call("consume", purchase.ToJson());

    public void RequestPendingPurchases(bool autoResolve) => bridge.Call("requestPendingPurchases", autoResolve);

    public string CreateSessionTrackingId() => bridge.Call<string>("createPaymentSessionTrackingId");
}
