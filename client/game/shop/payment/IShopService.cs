namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Buys from the store. Whatever was left unfinished is delivered first, at each connection and opening.</summary>
public interface IShopService
{
    ShopStates CurrentState { get; }

    void Initialize(IShopCallbacks callbacks);

    void Connect();

    /// <summary>Gives up a purchase that runs. If it is paid already, it arrives at the next connection.</summary>
    void Disconnect();

    void OpenShop(IReadOnlyList<string> productIds);

    /// <summary>While something is being bought, as soon as that has ended.</summary>
    void CloseShop();

    void Buy(PaymentPurchase purchase);
}
