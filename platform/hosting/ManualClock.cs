namespace Tessary.Platform.Hosting;

/// <summary>A clock that stands still until it is advanced. Timers made from it still run on real time.</summary>
public sealed class ManualClock(DateTimeOffset start) : TimeProvider
{
    private long ticks;
    private long dateShift;

    public ManualClock() : this(new DateTimeOffset(2026, 6, 1, 12, 0, 0, TimeSpan.Zero))
    {
    }

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => Interlocked.Read(ref ticks);

    public override DateTimeOffset GetUtcNow() => start.AddTicks(GetTimestamp() + Interlocked.Read(ref dateShift));

    public void Advance(TimeSpan span) => Interlocked.Add(ref ticks, span.Ticks);

    /// <summary>Changes the date, although no time passes. The same happens when a user changes the system's date.</summary>
    public void ShiftDate(TimeSpan span) => Interlocked.Add(ref dateShift, span.Ticks);
}
