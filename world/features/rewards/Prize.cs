namespace Tessary.World.Features;

/// <summary>What pays out while the player may be away.</summary>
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
