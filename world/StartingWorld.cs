namespace Tessary.World;

/// <summary>The city that a new player begins with.</summary>
public enum StartingWorld
{
    /// <summary>A town hall, a builders' hut and a few trails, with the tutorial still to be played.</summary>
    Fresh,

    /// <summary>The fresh city after the tutorial.</summary>
    AfterTutorial,

    /// <summary>
    /// The same small city with two chapters researched, three builders, three expansions to place and ample stores.
    /// </summary>
    HeadStart,

    /// <summary>
    /// A busy city late in its twentieth chapter, with more than a hundred buildings at all stages of their work.
    /// </summary>
    Advanced,
}
