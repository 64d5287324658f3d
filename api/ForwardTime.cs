namespace Tessary.Api;

/// <summary>
/// A time that follows the computer's date, and so counts the time in which the machine slept, but never goes back: when the date
/// is corrected, it goes on from where it was. Client and world each have one, and neither takes for over what still lasts for
/// the other.
/// </summary>
public sealed class ForwardTime
{
    // When the date jumps further than this, it is more likely wrong than the machine was asleep for so long.
    private static readonly TimeSpan LongestSleep = TimeSpan.FromDays(30);
    private static readonly TimeSpan Unnoticed = TimeSpan.FromSeconds(1);

    private readonly TimeProvider clock;
    private readonly Lock gate = new();
    private DateTimeOffset start, now, date;
    private long timestamp;

    public ForwardTime(TimeProvider clock) : this(clock, DateOf(clock), DateOf(clock))
    {
    }

    /// <param name="now">From where it goes on.</param>
    /// <param name="date">The computer's date when that was the time.</param>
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
    /// The computer's date. One that the wire has no number for says as little as that of a computer whose battery is empty.
    /// </summary>
    public static DateTimeOffset DateOf(TimeProvider clock) =>
        clock.GetUtcNow() is var date && HasNumber(date) ? date : DateTimeOffset.UnixEpoch;

    /// <summary>How often a whole unit has passed since the start.</summary>
    public long Count(long ticksPerUnit) => Now.UtcTicks / ticksPerUnit - start.UtcTicks / ticksPerUnit;

    /// <summary>Takes over the time of somebody who is ahead. That counts as a correction, not as time that has passed.</summary>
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
