namespace Tessary.Client.Game.Shop.Payment;

/// <summary>In this order: from <see cref="Connected"/> on there is a store to buy from.</summary>
public enum ShopStates
{
    NotInitialized,
    Initializing,
    Initialized,
    Disconnecting,
    Disconnected,
    Connecting,
    Connected,
    Opening,
    Opened,
    Buying,
    StartInstantBuy,
    ContinueInstantBuy,
    RequestingProducts,
    ResolvingPending,
}
