namespace Tessary.Client.Core.Frame.GameStates;

public sealed class GameStateModel(GameStateChangedSignal.Trigger changed, GameStateLoadedSignal.Trigger loaded)
    : IGameStateModelDataProvider, IGameStateModelSetters
{
    public GameStateId PreviousGameStateId { get; private set; }

    public GameStateId CurrentGameStateId => CurrentGameState?.Id ?? GameStateId.Unknown;

    public IGameState? CurrentGameState { get; private set; }

    public void SetGameState(IGameState state)
    {
        (PreviousGameStateId, CurrentGameState) = (CurrentGameStateId, state);
        changed.Fire(state.Id);
        loaded.Fire(state.Id);
    }
}
