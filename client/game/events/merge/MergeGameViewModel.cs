namespace Tessary.Client.Game.Events.Merge;

public enum MergeGameState
{
    /// <summary>The board is not shown.</summary>
    Uninitialized,
    Idle,

    /// <summary>A piece is held, or was dropped and the server has not answered yet.</summary>
    Dragging,
    Generators,
    WaitForSupplyChest,
    CompletingOrders,
}

public interface IMergeGameViewModelDataManipulator
{
    void SetGameState(MergeGameState state);

    void SetGameAction(MergeGameAction action);

    void Invalidate();
}

public interface IMergeGameViewModelDataProvider
{
    MergeGameState GetCurrentState();

    /// <summary>The last action. It decides how the pieces in the server's next message are animated.</summary>
    MergeGameAction GetLastAction();
}

public sealed class MergeGameViewModel(MergeGameStateChangedSignal.Trigger changed)
    : InvalidatableModel, IMergeGameViewModelDataManipulator, IMergeGameViewModelDataProvider
{
    private MergeGameState currentState;
    private MergeGameAction lastAction;

    public void SetGameState(MergeGameState state)
    {
        currentState = state;
        ErrorTracking.Log($"MergeGame State: {state}");
        changed.Fire(state);
    }

    public void SetGameAction(MergeGameAction action)
    {
        ErrorTracking.Log($"MergeGame Action: {action}");
        lastAction = action;
    }

    public MergeGameState GetCurrentState() => currentState;

    public MergeGameAction GetLastAction() => lastAction;

    public override void Invalidate()
    {
        currentState = MergeGameState.Uninitialized;
        lastAction = MergeGameAction.None;
    }
}
