namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>A state goes from loading over resumed to running, and back over resumed and loaded.</summary>
public enum GameStateStatus
{
    UNINITIALIZED,

    /// <summary>Its load has begun, and may be over, but it was not resumed.</summary>
    LOADING,

    /// <summary>Paused, and about to be unloaded.</summary>
    LOADED,
    RESUMED,
    RUNNING,
}
