namespace Tessary.Client.Core.Frame.Timing;

/// <summary>
/// Follows the wall clock, so it counts the time in which the machine slept, but never goes backwards: when the date is set back,
/// it goes on from where it was.
/// </summary>
internal sealed class ForwardTime
{
    private readonly TimeProvider clock;
    private readonly Lock gate = new();
    private readonly long start;
    private long lastWall, lastTimestamp, ticks;

    public ForwardTime(TimeProvider clock)
    {
        this.clock = clock;
        start = ticks = lastWall = clock.GetUtcNow().UtcTicks;
        lastTimestamp = clock.GetTimestamp();
    }

    /// <summary>How often the clock has passed a whole unit since the start.</summary>
    public long Count(long ticksPerUnit)
    {
        lock (gate)
        {
            var (wall, timestamp) = (clock.GetUtcNow().UtcTicks, clock.GetTimestamp());
            ticks += wall >= lastWall ? wall - lastWall : clock.GetElapsedTime(lastTimestamp, timestamp).Ticks;
            (lastWall, lastTimestamp) = (wall, timestamp);
            return ticks / ticksPerUnit - start / ticksPerUnit;
        }
    }
}
