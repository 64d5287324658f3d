namespace Tessary.Client.Core.Frame.Timing;

/// <summary>
/// A countdown on the <see cref="GameClock"/>: how the client keeps every "so many seconds left" of the server.
/// </summary>
public sealed class RemainingTime
{
    /// <summary>Always over.</summary>
    public static readonly RemainingTime ZERO = new();

    private readonly long timeDone;

    public RemainingTime(int seconds) => timeDone = GameClock.TimeSinceStartMilliSec + seconds * 1000L;

    private RemainingTime()
    {
    }

    public static RemainingTime CreateRemainingTimeFor(int seconds) => seconds > 0 ? new RemainingTime(seconds) : ZERO;

    /// <summary>Milliseconds; negative once the end has passed.</summary>
    public long GetPreciseRemainingTime() => timeDone - GameClock.TimeSinceStartMilliSec;

    /// <summary>Rounded down, and never negative.</summary>
    public int GetRemainingWholeSeconds() => (int)Math.Max(0, GetPreciseRemainingTime() / 1000);

    public bool IsOver() => GetPreciseRemainingTime() < 1;

    /// <summary>As a running countdown shows it.</summary>
    public override string ToString() => TimeFormatting.GetRunningTimeDisplay(GetRemainingWholeSeconds());
}
