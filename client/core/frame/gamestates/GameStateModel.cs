namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>
/// The current and the previous game state. They change when a transition ends, not when it begins. A logout does not reset them.
/// </summary>
public interface IGameStateModelDataProvider
{
    GameStateId PreviousGameStateId { get; }

    GameStateId CurrentGameStateId { get; }

    IGameState? CurrentGameState { get; }
}

public interface IGameStateModelSetters
{
    void SetGameState(IGameState state);
}

public sealed class GameStateModel(GameStateChangedSignal.Trigger changed, GameStateLoadedSignal.Trigger loaded)
    : IGameStateModelDataProvider, IGameStateModelSetters
{
    public GameStateId PreviousGameStateId { get; private set; }

    public GameStateId CurrentGameStateId => CurrentGameState?.Id ?? GameStateId.Unknown;

    public IGameState? CurrentGameState { get; private set; }

    public void SetGameState(IGameState state)
    {
        PreviousGameStateId = CurrentGameStateId;
        CurrentGameState = state;
        changed.Fire(state.Id);
        loaded.Fire(state.Id);
    }
}
