namespace Tessary.Client.Game.Spire.Progress;

public enum SpireCrystalState
{
    Locked,

    /// <summary>The fellowship has the orbs, the player not yet the encounters.</summary>
    Available,
    Reached,
}
