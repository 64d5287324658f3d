/*
 * Holds the table of the shop's states, the triggers each one accepts and the action that runs on
 * entry. Execute moves to the target state and runs its entry action, which may fire the next
 * trigger itself, so one call can pass through several states. A trigger that the current state
 * does not list ends in StateActionTransitionFailed. Besides the real state, two properties
 * remember the last main states, which lets entry actions tell where the shop came from.
 */
using Tessary.Client.Core.Libraries.StateMachines;
using static Tessary.Client.Game.Shop.Payment.ShopStates;
using Trigger = Tessary.Client.Game.Shop.Payment.ShopTriggers;

namespace Tessary.Client.Game.Shop.Payment;

public sealed class ShopStateMachine
{
    private readonly FiniteStateMachine<ShopStates, Trigger> machine = new();

    public ShopStateMachine(IShopStateMachineActions actions)
    {
        machine.OnStateTransitionNotPossible += (state, trigger) => actions.StateActionTransitionFailed(trigger, state);
        Add(NotInitialized, null, (Trigger.Initialize, Initializing));
        Add(Initializing, actions.StateActionInitialize, (Trigger.InitializationSuccess, Initialized),
            (Trigger.InitializationFailed, NotInitialized));
        Add(Initialized, actions.StateActionInitialized, (Trigger.Connect, Connecting));
        Add(Disconnecting, actions.StateActionDisconnect, (Trigger.Disconnected, Disconnected));
        Add(Disconnected, actions.StateActionDisconnected, (Trigger.Connect, Connecting));
        // A failed connection leads back to Initialized, where Connect is accepted again.
        Add(
            Connecting, actions.StateActionConnect, (Trigger.ConnectionSuccess, Connected),
            (Trigger.ConnectionFailed, Initialized),
            (Trigger.RequestProducts, RequestingProducts), (Trigger.ResolvePending, ResolvingPending),
            (Trigger.Disconnect, Disconnecting));
        // Disconnect is the wish to leave and passes through Disconnecting, which tells the
        // payment service. Disconnected reports a connection already lost and skips that step.
        Add(Connected, actions.StateActionConnected, (Trigger.Open, Opening), (Trigger.Disconnect, Disconnecting),
            (Trigger.Disconnected, Disconnected), (Trigger.InstantBuy, StartInstantBuy));
        Add(Opening, actions.StateActionShopOpen, (Trigger.OpenSuccess, Opened), (Trigger.OpenFailed, Connected),
            (Trigger.ResolvePending, ResolvingPending), (Trigger.RequestProducts, RequestingProducts));
        // BuyFailedOrCancelled leads from Opened to itself, so a failure arriving when no purchase
        // runs is not an invalid transition.
        Add(Opened, actions.StateActionShopOpened, (Trigger.Buy, Buying), (Trigger.Close, Connected),
            (Trigger.ResolvePending, ResolvingPending), (Trigger.RequestProducts, RequestingProducts),
            (Trigger.Disconnect, Disconnecting), (Trigger.Disconnected, Disconnected), (Trigger.BuyFailedOrCancelled, Opened));
        Add(Buying, actions.StateActionBuying, (Trigger.BuySuccess, Opened), (Trigger.BuyFailedOrCancelled, Opened))
            .OnExitAction(actions.StateActionBuyFinished);
        Add(StartInstantBuy, actions.StateActionStartInstantBuying, (Trigger.ResolvePending, ResolvingPending));
        Add(ContinueInstantBuy, actions.StateActionContinueInstantBuying, (Trigger.InstantBuySuccess, Connected),
            (Trigger.InstantBuyFailedOrCancelled, Connected)).OnExitAction(actions.StateActionBuyFinished);
        // Connecting, Opening and Opened share this state and the next. The trigger decides where
        // it ends: ConnectionSuccess in Connected, OpenSuccess in Opened.
        Add(
            RequestingProducts, actions.StateActionRequestProducts, (Trigger.OpenSuccess, Opened),
            (Trigger.OpenFailed, Connected),
            (Trigger.ConnectionSuccess, Connected), (Trigger.ResolvePending, ResolvingPending),
            (Trigger.Disconnected, Disconnected),
            (Trigger.Disconnect, Disconnecting));
        // InstantBuy is accepted here because an instant purchase is sent only after pending ones
        // have been resolved.
        Add(ResolvingPending, actions.StateActionResolvePending, (Trigger.OpenSuccess, Opened), (Trigger.OpenFailed, Connected),
            (Trigger.ConnectionSuccess, Connected), (Trigger.Disconnect, Disconnecting), (Trigger.Disconnected, Disconnected),
            (Trigger.InstantBuy, ContinueInstantBuy));
        machine.Finalize(NotInitialized);
    }

    public ShopStates CurrentState => machine.CurrentState;

    /// <summary>
    /// The latest state, not counting <see cref="ShopStates.RequestingProducts"/> and <see cref="ShopStates.ResolvingPending"/>.
    /// </summary>
    public ShopStates CurrentApiState { get; private set; }

    /// <summary>
    /// Going from Opening through RequestingProducts and ResolvingPending to Opened leaves Opening
    /// here. Both properties begin as NotInitialized, the enum's first value.
    /// </summary>
    public ShopStates PreviousApiState { get; private set; }

    /// <summary>
    /// Changes the state immediately and runs the actions of the new state. These actions may execute further triggers.
    /// </summary>
    public void Execute(Trigger trigger) => machine.ExecuteTrigger(trigger);

    private IStateData<ShopStates, Trigger> Add(ShopStates state, Action? entry, params (Trigger On, ShopStates To)[] transitions)
    {
        var data = machine.AddState(state).OnEntryAction(() =>
        {
            if (state is not (RequestingProducts or ResolvingPending))
            {
                // Both values must be set before the entry action runs. It reads them, and a
                // trigger it fires would change them again before control returns here.
                PreviousApiState = CurrentApiState;
                CurrentApiState = state;
            }

            entry?.Invoke();
        });
        foreach (var (trigger, to) in transitions)
            data.AddTransition(to, trigger);
        return data;
    }
}
