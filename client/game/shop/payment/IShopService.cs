namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Buys products from the store. If a purchase is paid but interrupted, the product is delivered later.</summary>
public interface IShopService
{
    ShopStates CurrentState { get; }

    void Initialize(IShopCallbacks callbacks);

    void Connect(PaymentConfiguration configuration);

    /// <summary>Gives up a purchase in progress. If it is already paid, it is delivered at the next connection.</summary>
    void Disconnect();

    /// <param name="productIds">The ids of the products to request from each store.</param>
    void OpenShop(IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> productIds);

    /// <summary>During a purchase, the shop closes only once the purchase has ended.</summary>
    void CloseShop();

    void Buy(PaymentPurchase purchase);

    IReadOnlyList<PaymentProviderTag> GetRegisteredPaymentProviders();
}
