namespace Tessary.Client.Core.Frame.GameStates;

public sealed class OpenGameStateCommand : Command<GameStateId>;

public sealed class OpenGameStateWithCallbackCommand : Command<GameStateId, IGameStateCallback>;

/// <summary>
/// Opens the state from which the running transition started. If no transition is running, opens the previous state.
/// </summary>
public sealed class ReturnToPreviousGameStateCommand : Command;
