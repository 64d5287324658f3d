namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>A transition to that state begins. Not fired for the switch to the login screen, which waits for nothing.</summary>
public sealed class GameStateWillChangeSignal : Signal<GameStateWillChangeSignal, GameStateId>;

/// <summary>The first state is being unloaded and the second follows.</summary>
public sealed class GameStateUnloadingSignal : Signal<GameStateUnloadingSignal, GameStateId, GameStateId>;

/// <summary>A transition ended, even an aborted one, and its state is the current one.</summary>
public sealed class GameStateChangedSignal : Signal<GameStateChangedSignal, GameStateId>;

/// <summary>Follows <see cref="GameStateChangedSignal"/> at once.</summary>
public sealed class GameStateLoadedSignal : Signal<GameStateLoadedSignal, GameStateId>;

/// <summary>The last word of a transition; a waiting one has been started by then.</summary>
public sealed class GameStateTransitionFinished : Signal<GameStateTransitionFinished, GameStateId>;

/// <summary>The city is up for the first time since the login.</summary>
public sealed class CityGameStateLoadedFirstTimeSignal : Signal<CityGameStateLoadedFirstTimeSignal>;

/// <summary>The world login stored which event's pictures the loading screens show.</summary>
public sealed class LoadingBackgroundUpdatedSignal : Signal<LoadingBackgroundUpdatedSignal>;
