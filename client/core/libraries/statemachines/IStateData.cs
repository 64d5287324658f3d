namespace Tessary.Client.Core.Libraries.StateMachines;

/// <summary>A state while its machine is set up; the calls chain.</summary>
public interface IStateData<in TState, in TTrigger>
{
    IStateData<TState, TTrigger> OnEntryAction(Action? action);

    IStateData<TState, TTrigger> OnExitAction(Action? action);

    /// <summary>One transition for each trigger; its action runs between the exit and the entry.</summary>
    IStateData<TState, TTrigger> AddTransition(TState state, TTrigger trigger, Action? transitionAction = null);
}
