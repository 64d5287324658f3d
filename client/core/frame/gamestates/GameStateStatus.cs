namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>
/// How far a game state has come. A state that opens goes through LOADING, RESUMED and RUNNING. A state that closes goes through
/// RESUMED, LOADED and UNINITIALIZED.
/// </summary>
public enum GameStateStatus
{
    UNINITIALIZED,

    /// <summary>Loading has begun and may even be complete, but the state has not been resumed yet.</summary>
    LOADING,

    /// <summary>The state is still loaded, but already paused. It will be unloaded next.</summary>
    LOADED,
    RESUMED,
    RUNNING,
}
