/*
 * Lists what can move the shop's state machine: wishes such as Connect or Buy, and outcomes such
 * as ConnectionSuccess or BuyFailedOrCancelled.
 */
namespace Tessary.Client.Game.Shop.Payment;

public enum ShopTriggers
{
    Initialize,
    InitializationSuccess,
    InitializationFailed,
    Connect,
    ConnectionSuccess,
    ConnectionFailed,
    Disconnect,
    Disconnected,
    Open,
    OpenSuccess,
    OpenFailed,
    Close,
    Buy,
    BuySuccess,
    BuyFailedOrCancelled,
    RequestProducts,
    ResolvePending,
    InstantBuy,
    InstantBuySuccess,
    InstantBuyFailedOrCancelled,
}
