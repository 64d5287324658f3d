namespace Tessary.Client.Core.Libraries.StateMachines;

/// <summary>
/// A state machine. Add its states, call <c>Finalize</c> with the first state, and then execute triggers. If an exit or
/// transition action throws, the state stays the same. If an entry action throws, the state has already changed.
/// </summary>
public sealed class FiniteStateMachine<TState, TTrigger> : IDisposable where TState : notnull where TTrigger : notnull
{
    private readonly Dictionary<TState, StateData> states = [];
    private StateData? currentState;

    /// <summary>Raised for a trigger that the current state has no transition for. The state stays the same.</summary>
    public event Action<TState, TTrigger>? OnStateTransitionNotPossible;

    public TState CurrentState => Current.State;

    private StateData Current => currentState ?? throw new InvalidOperationException("State machine is not finalized.");

    public IStateData<TState, TTrigger> AddState(TState state)
    {
        RequireSetUp();
        var data = new StateData(state);
        states.Add(state, data);
        return data;
    }

    /// <summary>Enters the first state. No more states can be added.</summary>
    public void Finalize(TState initialState)
    {
        RequireSetUp();
        if (!states.ContainsKey(initialState))
            throw new ArgumentException("InitialState is not registered");
        Enter(initialState);
    }

    /// <summary>A transition from a state to itself also runs its exit and entry actions.</summary>
    public void ExecuteTrigger(TTrigger trigger)
    {
        var from = Current;
        if (!from.Transitions.TryGetValue(trigger, out var transition))
        {
            OnStateTransitionNotPossible?.Invoke(from.State, trigger);
            return;
        }

        from.ExitAction?.Invoke();
        transition.Action?.Invoke();
        Enter(transition.Target);
    }

    /// <summary>
    /// Removes all states, so that new ones can be added. <see cref="OnStateTransitionNotPossible"/> keeps its subscribers.
    /// </summary>
    public void Dispose()
    {
        states.Clear();
        currentState = null;
    }

    private void Enter(TState state)
    {
        currentState = states[state];
        currentState.EntryAction?.Invoke();
    }

    private void RequireSetUp()
    {
        if (currentState is not null)
            throw new InvalidOperationException("State machine was already finalized.");
    }

    private sealed class StateData(TState value) : IStateData<TState, TTrigger>
    {
        public TState State => value;

        public Dictionary<TTrigger, (TState Target, Action? Action)> Transitions { get; } = [];

        public Action? EntryAction { get; private set; }

        public Action? ExitAction { get; private set; }

        public IStateData<TState, TTrigger> OnEntryAction(Action? action)
        {
            EntryAction = action;
            return this;
        }

        public IStateData<TState, TTrigger> OnExitAction(Action? action)
        {
            ExitAction = action;
            return this;
        }

        public IStateData<TState, TTrigger> AddTransition(TState state, TTrigger trigger, Action? transitionAction = null)
        {
            Transitions.Add(trigger, (state, transitionAction));
            return this;
        }
    }
}
