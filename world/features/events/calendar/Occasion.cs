namespace Tessary.World.Features;

/// <summary>One time that something takes place, from its start until just before its end, in Unix seconds.</summary>
/// <param name="Number">Counts from 0, for the day the world was made.</param>
/// <param name="Type">As the wire spells it, such as "tileEvent".</param>
/// <param name="SubType">Which of its kind it is: a tournament's good, an event's theme.</param>
internal sealed record Occasion(Recurring Kind, int Number, string Type, string SubType, long Start, long End)
{
    /// <summary>No other occasion of the world has the same.</summary>
    public int Id => 1 + Number * Enum.GetValues<Recurring>().Length + (int)Kind;

    /// <summary>Its days are counted from 0, and begin at the hour at which it began.</summary>
    public int DayAt(long now) => (int)((now - Start) / Calendar.Day);

    public long StartOf(int day) => Start + (long)day * Calendar.Day;
}
