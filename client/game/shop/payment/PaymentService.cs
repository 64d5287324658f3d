namespace Tessary.Client.Game.Shop.Payment;

/// <summary>
/// Combines all stores, so that the game can use them like a single one. Results arrive through
/// <see cref="IPaymentGameCallbacks"/>.
/// </summary>
public interface IPaymentService
{
    /// <summary>Whether all stores can be reached.</summary>
    bool IsConnected();

    void Initialize(IPaymentGameCallbacks gameCallbacks);

    void Connect(PaymentConfiguration configuration);

    /// <summary>Disconnects all stores. Requests that are still waiting for an answer will not get one.</summary>
    void Disconnect();

    /// <param name="productIds">The ids of the products to request from each store.</param>
    void RequestProducts(IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> productIds);

    /// <param name="productToReplace">The earlier subscription that the new purchase replaces.</param>
    void Purchase(PaymentPurchase purchase, PaymentProduct? productToReplace = null);

    /// <summary>Requests the delivery of a purchase that has been paid.</summary>
    void Consume(PaymentPurchase purchase);

    /// <param name="autoResolve">Whether the stores also deliver the pending purchases, instead of only listing them.</param>
    void RequestPendingPurchases(bool autoResolve);

    string CreateSessionTrackingId();

    IReadOnlyList<PaymentProviderTag> GetRegisteredProviders();
}

public sealed class PaymentService : IPaymentService
{
    private const string Root = "ZephCore", Listener = "Payment";

    private readonly OrderedDictionary<PaymentProviderTag, IProviderWrapper> providers = [];
    private readonly Dictionary<PaymentProviderTag, NativeProviderCallbackReceiver> receivers = [];
    private readonly ProviderCallbackHandler handler = new();

    /// <summary>Adds a store. Every store must be added exactly once, before <see cref="Initialize"/>.</summary>
    public void RegisterProvider<TReceiver>(IProviderWrapper<TReceiver> provider)
        where TReceiver : NativeProviderCallbackReceiver, new()
    {
        var tag = provider.ProviderTag;
        providers.Add(tag, provider);
        var receiver = CreateListenerSceneNode(tag).Add<TReceiver>();
        receivers.Add(tag, receiver);
        receiver.SetProviderCallbackHandler(handler);
        provider.SetNativeCallbackReceiver(receiver);
        handler.RegisterProvider(tag);
    }

    public bool IsConnected() => providers.Values.All(provider => provider.IsConnected());

    public void Initialize(IPaymentGameCallbacks gameCallbacks)
    {
        if (providers.Count == 0)
        {
            gameCallbacks.OnInitializationFailed(new(
                PaymentErrorCode.PaymentNoProviderRegisteredError,
                "No provider registered! Always call RegisterProvider before Initializing!"));
            return;
        }

        handler.SetGameCallbacksHandler(gameCallbacks);
        handler.StartInitialization();
        foreach (var (tag, provider) in providers)
            provider.Initialize(PathOf(tag));
    }

    public void Connect(PaymentConfiguration configuration)
    {
        handler.StartConnect();
        foreach (var provider in providers.Values)
            provider.Connect(configuration);
    }

    public void Disconnect()
    {
        foreach (var provider in providers.Values)
            provider.Disconnect();
    }

    public void RequestProducts(IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> productIds)
    {
        handler.StartRequestProducts();
        if (productIds.Count == 0)
        {
            var error = new PaymentError(PaymentErrorCode.PaymentProductRequestError, "Products list cannot be null or empty!");
            foreach (var receiver in receivers.Values)
                receiver.Payment_Engine_OnProductRequestFailed(error.ToJson());
            return;
        }

        foreach (var (tag, ids) in productIds)
            providers[tag].RequestProducts(ids);
    }

    public void Purchase(PaymentPurchase purchase, PaymentProduct? productToReplace = null)
    {
        if (purchase.IsValid)
            providers[purchase.Product!.ProviderTag].Purchase(purchase, productToReplace);
        else
            ReceiverOf(purchase).Payment_Engine_OnPurchaseFailed(Refuse(purchase));
    }

    public void Consume(PaymentPurchase purchase)
    {
        if (purchase.IsValid)
            providers[purchase.Product!.ProviderTag].Consume(purchase);
        else
            ReceiverOf(purchase).Payment_Engine_OnConsumeFailed(Refuse(purchase));
    }

    public void RequestPendingPurchases(bool autoResolve)
    {
        handler.StartRequestPendingPurchases(autoResolve);
        foreach (var provider in providers.Values)
            provider.RequestPendingPurchases(autoResolve);
    }

    public string CreateSessionTrackingId() => providers.GetAt(0).Value.CreateSessionTrackingId();

    public IReadOnlyList<PaymentProviderTag> GetRegisteredProviders() => [.. providers.Keys];

    private static string Refuse(PaymentPurchase purchase) => new PaymentPurchaseError(
        purchase, new(PaymentErrorCode.PaymentProductInvalidError, "The purchase has some invalid parameters.")).ToJson();

    private static string PathOf(PaymentProviderTag tag) => $"{Root}/{Listener}{tag}";

    // Creates the node for a store's callbacks. The node survives a change of scene, because a store may answer at any time.
    private static Node CreateListenerSceneNode(PaymentProviderTag tag)
    {
        var scenes = Stage.Current.Scenes;
        scenes.FindByPath(PathOf(tag))?.DestroyNow();
        if (scenes.FindByPath(Root) is not { } root)
        {
            root = new Node(Root);
            root.KeepAcrossScenes();
        }

        return new Node($"{Listener}{tag}", root);
    }

    // A purchase without a product belongs to no particular store, so the first store's receiver gets it.
    private NativeProviderCallbackReceiver ReceiverOf(PaymentPurchase purchase) =>
        receivers[purchase.Product?.ProviderTag ?? providers.GetAt(0).Key];
}
