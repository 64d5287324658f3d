/*
 * Separates the shop's state machine, which decides when a step is due, from the code that carries
 * the step out. Only the failed transition brings data: the trigger, and the state in which it
 * came.
 */
namespace Tessary.Client.Game.Shop.Payment;

/// <summary>The methods that the shop's state machine calls.</summary>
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
