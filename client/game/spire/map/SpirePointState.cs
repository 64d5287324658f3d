namespace Tessary.Client.Game.Spire.Map;

/// <summary>What there is to do next at a point of the map.</summary>
public enum SpirePointState
{
    Unavailable,

    /// <summary>It can be entered. The timer of a gate runs.</summary>
    Available,
    Battle,
    Diplomacy,

    /// <summary>Won; its chest waits.</summary>
    Rewarding,
    Completed,
}
