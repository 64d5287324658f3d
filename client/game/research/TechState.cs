namespace Tessary.Client.Game.Research;

public enum TechState
{
    /// <summary>Its chapter's gate is closed.</summary>
    GATE = 0,

    /// <summary>Some technology before it is not paid.</summary>
    LOCKED = 1,

    /// <summary>It takes knowledge points.</summary>
    RESEARCHING = 2,

    /// <summary>It has all its knowledge points and waits to be paid.</summary>
    RESEARCHED = 3,

    PAID = 4,
}
