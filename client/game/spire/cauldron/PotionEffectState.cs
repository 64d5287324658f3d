namespace Tessary.Client.Game.Spire.Cauldron;

public enum PotionEffectState
{
    Unlocked,

    /// <summary>The next to be unlocked.</summary>
    Teased,

    /// <summary>Not known yet; only a place in the list.</summary>
    Locked,
    MaxedOut,
    Unknown,
}
