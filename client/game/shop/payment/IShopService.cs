namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Buys from the store. Whatever was left unfinished is delivered first, at each connection and opening.</summary>
public interface IShopService
{
    ShopStates CurrentState { get; }

    void Initialize(IShopCallbacks callbacks);

    void Connect(PaymentConfiguration configuration);

    /// <summary>Gives up a purchase that runs. If it is paid already, it arrives at the next connection.</summary>
    void Disconnect();

    /// <param name="productIds">What to ask each store for.</param>
    void OpenShop(IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> productIds);

    /// <summary>During a purchase, the shop closes only once the purchase has ended.</summary>
    void CloseShop();

    void Buy(PaymentPurchase purchase);

    IReadOnlyList<PaymentProviderTag> GetRegisteredPaymentProviders();
}
