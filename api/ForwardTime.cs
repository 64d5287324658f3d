namespace Tessary.Api;

/// <summary>
/// A clock that never goes back. It follows the computer's clock, which goes on while the computer sleeps. If the computer's
/// clock is set back, this clock continues from its latest time. Client and server both use such a clock, so that they agree on
/// when something ends.
/// </summary>
public sealed class ForwardTime
{
    // The computer is assumed to sleep no longer than this.
    private static readonly TimeSpan LongestSleep = TimeSpan.FromDays(30);
    private static readonly TimeSpan Unnoticed = TimeSpan.FromSeconds(1);

    private readonly TimeProvider clock;
    private readonly Lock gate = new();
    private DateTimeOffset start, now, date;
    private long timestamp;

    public ForwardTime(TimeProvider clock) : this(clock, DateOf(clock), DateOf(clock))
    {
    }

    /// <param name="now">This clock's time when it was last saved.</param>
    /// <param name="date">The computer's time when this clock was last saved.</param>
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
    /// Returns the time of the computer's clock, or 1970 if that time is later than 19 January 2038. Client and server
    /// exchange times as 32-bit seconds, which cannot hold a later time.
    /// </summary>
    public static DateTimeOffset DateOf(TimeProvider clock) =>
        clock.GetUtcNow() is var date && HasNumber(date) ? date : DateTimeOffset.UnixEpoch;

    /// <summary>Returns how many seconds, or other units of time, have passed since this clock was created.</summary>
    /// <param name="ticksPerUnit">The length of one unit, such as <see cref="TimeSpan.TicksPerSecond"/>.</param>
    public long Count(long ticksPerUnit) => Now.UtcTicks / ticksPerUnit - start.UtcTicks / ticksPerUnit;

    /// <summary>Moves this clock forward to a later time, such as the server's. <see cref="Count"/> ignores the jump.</summary>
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
