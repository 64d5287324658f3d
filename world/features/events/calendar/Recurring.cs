namespace Tessary.World.Features;

/// <summary>The kinds of events that recur by the calendar.</summary>
internal enum Recurring
{
    Spire,
    Tournament,
    Season,
    Challenge,
    FellowshipAdventure,
    CurrencyEvent,
}
