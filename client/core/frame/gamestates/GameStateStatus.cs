namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>
/// How far a game state has been opened or closed. Opening goes through LOADING and RESUMED to RUNNING. Closing goes back through
/// RESUMED and LOADED to UNINITIALIZED.
/// </summary>
public enum GameStateStatus
{
    UNINITIALIZED,

    /// <summary>Loading has begun and may even be complete, but the state has not been resumed yet.</summary>
    LOADING,

    /// <summary>Only used while a state closes: the state is paused, and will be unloaded next.</summary>
    LOADED,
    RESUMED,
    RUNNING,
}
