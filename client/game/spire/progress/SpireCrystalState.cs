namespace Tessary.Client.Game.Spire.Progress;

public enum SpireCrystalState
{
    Locked,

    /// <summary>The fellowship has enough orbs, but the player must still win some encounters to get the crystal.</summary>
    Available,
    Reached,
}
