namespace Tessary.World.Features;

/// <summary>What a prize was won in. These may all end while the player is away.</summary>
internal enum Prize
{
    Tournament,
    Spire,
    FellowshipAdventure,
    AncientWonder,

    /// <summary>What was won in an event and not yet taken when it ended.</summary>
    EventEnd,

    /// <summary>A daily chest that was left unopened.</summary>
    SeasonDay,
    Season,
    EventLeague,
}
