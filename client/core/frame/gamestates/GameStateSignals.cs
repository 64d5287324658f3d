namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>A transition to the given state begins. The switch to the login screen does not fire this signal.</summary>
public sealed class GameStateWillChangeSignal : Signal<GameStateWillChangeSignal, GameStateId>;

/// <summary>A state is being unloaded. The arguments are this state and the next one.</summary>
public sealed class GameStateUnloadingSignal : Signal<GameStateUnloadingSignal, GameStateId, GameStateId>;

/// <summary>
/// A transition has ended, and the given state is now the current one. After an aborted transition, the state may be only partly
/// loaded.
/// </summary>
public sealed class GameStateChangedSignal : Signal<GameStateChangedSignal, GameStateId>;

/// <summary>Fired directly after <see cref="GameStateChangedSignal"/>.</summary>
public sealed class GameStateLoadedSignal : Signal<GameStateLoadedSignal, GameStateId>;

/// <summary>A transition has ended. If another transition was waiting, it has already started.</summary>
public sealed class GameStateTransitionFinished : Signal<GameStateTransitionFinished, GameStateId>;

/// <summary>The city is shown for the first time since the login.</summary>
public sealed class CityGameStateLoadedFirstTimeSignal : Signal<CityGameStateLoadedFirstTimeSignal>;

/// <summary>The pictures of loading screens may have changed. Fired after the login to a world.</summary>
public sealed class LoadingBackgroundUpdatedSignal : Signal<LoadingBackgroundUpdatedSignal>;
