namespace Tessary.Client.Game.Spire.Progress;

public enum SpireCrystalState
{
    Locked,

    /// <summary>The fellowship has enough orbs for the crystal, but the player has not won enough encounters yet.</summary>
    Available,
    Reached,
}
