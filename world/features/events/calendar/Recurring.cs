namespace Tessary.World.Features;

/// <summary>What comes and goes by the calendar.</summary>
internal enum Recurring
{
    Spire,
    Tournament,
    Season,
    Challenge,
    FellowshipAdventure,
    CurrencyEvent,
}
