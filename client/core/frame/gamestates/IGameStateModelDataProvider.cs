namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>Changes when a transition ends, not when it begins, and survives a logout.</summary>
public interface IGameStateModelDataProvider
{
    GameStateId PreviousGameStateId { get; }

    GameStateId CurrentGameStateId { get; }

    IGameState? CurrentGameState { get; }
}
