namespace Tessary.Client.Game.Resources.Relics;

/// <summary>How a relic's boost is shown.</summary>
public enum BoostState
{
    BOOSTED,
    LOCKED,

    /// <summary>The next one to be unlocked.</summary>
    UPCOMING,
    MAXOUT,

    /// <summary>A place that no boost has taken.</summary>
    UNDEFINED,
}
