namespace Tessary.Client.Game.Shop.Payment;

/// <summary>What the shop does when its state changes or cannot change.</summary>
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
