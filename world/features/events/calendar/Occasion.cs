namespace Tessary.World.Features;

/// <summary>One event of the calendar, for example the third tournament of a world. Start and end are in Unix seconds.</summary>
/// <param name="Number">How many events of the same kind took place before this one.</param>
/// <param name="Type">The type in messages to the client, such as "tileEvent".</param>
/// <param name="SubType">The good that a tournament is about, or the theme of a currency event or season.</param>
internal sealed record Occasion(Recurring Kind, int Number, string Type, string SubType, long Start, long End)
{
    /// <summary>Unique among all events of the world.</summary>
    public int Id => 1 + Number * Enum.GetValues<Recurring>().Length + (int)Kind;

    /// <summary>The day of the event, from 0. Each day begins at the time of day at which the event began.</summary>
    public int DayAt(long now) => (int)((now - Start) / Calendar.Day);

    public long StartOf(int day) => Start + (long)day * Calendar.Day;
}
