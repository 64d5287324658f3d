namespace Tessary.World.Features;

/// <summary>What pays out while the player may be away.</summary>
internal enum Prize
{
    Tournament,
    Spire,
    FellowshipAdventure,
    AncientWonder,
    RoyalPass,

    /// <summary>A daily chest that was left unopened.</summary>
    SeasonDay,
    Season,
    EventLeague,
}
