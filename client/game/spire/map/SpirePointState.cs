namespace Tessary.Client.Game.Spire.Map;

/// <summary>What the player can do next at a point of the map.</summary>
public enum SpirePointState
{
    Unavailable,

    /// <summary>The player can begin the encounter. At a gate, the waiting time is running or already over.</summary>
    Available,
    Battle,
    Diplomacy,

    /// <summary>The encounter is won, and the player can open its chest.</summary>
    Rewarding,
    Completed,
}
