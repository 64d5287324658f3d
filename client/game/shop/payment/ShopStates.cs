namespace Tessary.Client.Game.Shop.Payment;

/// <summary>
/// The shop's states. Their order matters: in all states after <see cref="Disconnected"/>, the store is connecting or connected.
/// </summary>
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
