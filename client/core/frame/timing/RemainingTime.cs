namespace Tessary.Client.Core.Frame.Timing;

/// <summary>Counts down the remaining seconds that the server has sent.</summary>
public sealed class RemainingTime
{
    /// <summary>A countdown that is already over.</summary>
    public static readonly RemainingTime ZERO = new();

    private readonly long timeDone;

    public RemainingTime(int seconds) => timeDone = GameClock.TimeSinceStartMilliSec + seconds * 1000L;

    private RemainingTime()
    {
    }

    public static RemainingTime CreateRemainingTimeFor(int seconds) => seconds > 0 ? new RemainingTime(seconds) : ZERO;

    /// <summary>Returns the remaining milliseconds. The number is negative after the end.</summary>
    public long GetPreciseRemainingTime() => timeDone - GameClock.TimeSinceStartMilliSec;

    /// <summary>Rounded down, and never negative.</summary>
    public int GetRemainingWholeSeconds() => (int)Math.Max(0, GetPreciseRemainingTime() / 1000);

    public bool IsOver() => GetPreciseRemainingTime() < 1;

    /// <summary>Returns the text that a countdown shows to the player, such as "4m 07s".</summary>
    public override string ToString() => TimeFormatting.GetRunningTimeDisplay(GetRemainingWholeSeconds());
}
