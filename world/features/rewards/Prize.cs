namespace Tessary.World.Features;

/// <summary>The source of a prize that the player may get while away.</summary>
internal enum Prize
{
    Tournament,
    Spire,
    FellowshipAdventure,
    AncientWonder,

    /// <summary>Rewards that the player had won in an event but not collected when the event ended.</summary>
    EventEnd,

    /// <summary>The contents of a season's daily chest that the player could have opened that day, but did not.</summary>
    SeasonDay,
    Season,
    EventLeague,
}
