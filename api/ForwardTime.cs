namespace Tessary.Api;

/// <summary>
/// A time that never goes back. It follows the computer's date, and so includes the time in which the machine slept. When the
/// date is set back, this time goes on from where it was. Client and world both measure time this way, so that they agree on when
/// something ends.
/// </summary>
public sealed class ForwardTime
{
    // The most that one jump of the date adds while the date is behind this time. A longer jump is more likely a corrected date
    // than a sleeping machine.
    private static readonly TimeSpan LongestSleep = TimeSpan.FromDays(30);
    private static readonly TimeSpan Unnoticed = TimeSpan.FromSeconds(1);

    private readonly TimeProvider clock;
    private readonly Lock gate = new();
    private DateTimeOffset start, now, date;
    private long timestamp;

    public ForwardTime(TimeProvider clock) : this(clock, DateOf(clock), DateOf(clock))
    {
    }

    /// <param name="now">The time to go on from, such as a saved one.</param>
    /// <param name="date">The date that the computer had at the time <paramref name="now"/>.</param>
    public ForwardTime(TimeProvider clock, DateTimeOffset now, DateTimeOffset date)
    {
        this.clock = clock;
        this.now = now;
        this.date = date;
        timestamp = clock.GetTimestamp();
        start = Now;
    }

    public DateTimeOffset Now
    {
        get
        {
            lock (gate)
            {
                var today = DateOf(clock);
                var then = timestamp;
                timestamp = clock.GetTimestamp();
                var passed = clock.GetElapsedTime(then, timestamp);
                var slept = today - date - passed;
                now += passed;
                date = today;
                if (today >= now)
                    now = today;
                else if (slept > Unnoticed)
                    now += slept < LongestSleep ? slept : LongestSleep;
                return now;
            }
        }
    }

    /// <summary>
    /// The computer's date, or 1970 if that date is later than January 2038. Such a date does not fit the 32-bit seconds in which
    /// client and server exchange times, and is as wrong as that of a computer whose battery is empty.
    /// </summary>
    public static DateTimeOffset DateOf(TimeProvider clock) =>
        clock.GetUtcNow() is var date && HasNumber(date) ? date : DateTimeOffset.UnixEpoch;

    /// <summary>How many times a new unit, such as a full second, has begun since the start.</summary>
    public long Count(long ticksPerUnit) => Now.UtcTicks / ticksPerUnit - start.UtcTicks / ticksPerUnit;

    /// <summary>Catches up with a clock that is ahead, such as the server's. The jump does not count as passed time.</summary>
    public void CatchUpWith(DateTimeOffset other)
    {
        if (!HasNumber(other))
            return;
        lock (gate)
        {
            var ahead = TimeSpan.FromSeconds(Math.Floor((other - Now).TotalSeconds));
            if (ahead <= Unnoticed)
                return;
            now += ahead;
            start += ahead;
        }
    }

    private static bool HasNumber(DateTimeOffset date) => date.ToUnixTimeSeconds() < int.MaxValue;
}
