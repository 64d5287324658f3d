namespace Tessary.Client.Core.Libraries.StateMachines;

/// <summary>Sets up one state. Each method returns the same object, so that calls can be chained.</summary>
public interface IStateData<in TState, in TTrigger>
{
    IStateData<TState, TTrigger> OnEntryAction(Action? action);

    IStateData<TState, TTrigger> OnExitAction(Action? action);

    /// <summary>
    /// Adds a transition. A state can have only one for each trigger. The action runs after the old state's exit action and
    /// before the new state's entry action.
    /// </summary>
    IStateData<TState, TTrigger> AddTransition(TState state, TTrigger trigger, Action? transitionAction = null);
}
