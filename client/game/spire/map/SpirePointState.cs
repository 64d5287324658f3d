namespace Tessary.Client.Game.Spire.Map;

/// <summary>What the player can do next at a point of the map.</summary>
public enum SpirePointState
{
    Unavailable,

    /// <summary>The player has reached the point, but has not begun the encounter or opened the gate yet.</summary>
    Available,
    Battle,
    Diplomacy,

    /// <summary>The encounter is won, and the player can open its chest.</summary>
    Rewarding,
    Completed,
}
