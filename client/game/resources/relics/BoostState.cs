namespace Tessary.Client.Game.Resources.Relics;

/// <summary>How the production boost from a relic is shown.</summary>
public enum BoostState
{
    BOOSTED,
    LOCKED,

    /// <summary>Locked, but the next boost that will be unlocked.</summary>
    UPCOMING,
    MAXOUT,

    /// <summary>There is no boost, so a placeholder is shown.</summary>
    UNDEFINED,
}
