namespace Tessary.Client.Game.Shop.Payment;

/// <summary>
/// What the shop does on entering each state. There are two exceptions: <see cref="StateActionBuyFinished"/> runs at the end of a
/// purchase, and <see cref="StateActionTransitionFailed"/> runs when a trigger is not possible in the current state.
/// </summary>
public interface IShopStateMachineActions
{
    void StateActionInitialize();
    void StateActionInitialized();
    void StateActionConnect();
    void StateActionConnected();
    void StateActionDisconnect();
    void StateActionDisconnected();
    void StateActionShopOpen();
    void StateActionShopOpened();
    void StateActionStartInstantBuying();
    void StateActionContinueInstantBuying();
    void StateActionBuying();
    void StateActionBuyFinished();
    void StateActionRequestProducts();
    void StateActionResolvePending();
    void StateActionTransitionFailed(ShopTriggers trigger, ShopStates currentState);
}
