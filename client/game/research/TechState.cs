namespace Tessary.Client.Game.Research;

public enum TechState
{
    /// <summary>The technology has a gate that the player has not opened yet.</summary>
    GATE = 0,

    /// <summary>The player has not paid for all technologies that lead to this one.</summary>
    LOCKED = 1,

    /// <summary>The player can spend knowledge points on the technology.</summary>
    RESEARCHING = 2,

    /// <summary>The technology has all its knowledge points. The player still has to pay its price in resources.</summary>
    RESEARCHED = 3,

    PAID = 4,
}
