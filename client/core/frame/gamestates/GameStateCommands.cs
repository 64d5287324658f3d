namespace Tessary.Client.Core.Frame.GameStates;

public sealed class OpenGameStateCommand : Command<GameStateId>;

public sealed class OpenGameStateWithCallbackCommand : Command<GameStateId, IGameStateCallback>;

/// <summary>Goes back to where the running transition came from, or else to the previous state.</summary>
public sealed class ReturnToPreviousGameStateCommand : Command;
