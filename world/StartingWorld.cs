namespace Tessary.World;

/// <summary>The city that a player gets on choosing a people.</summary>
public enum StartingWorld
{
    /// <summary>A town hall, a builders' hut and a few trails, with the tutorial still to be played.</summary>
    Fresh,

    /// <summary>The fresh city as the tutorial leaves it.</summary>
    AfterTutorial,

    /// <summary>A busy city in its fifth chapter, with well over a hundred buildings at all stages of their work.</summary>
    Advanced,
}
