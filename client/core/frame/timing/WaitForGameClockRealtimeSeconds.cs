namespace Tessary.Client.Core.Frame.Timing;

/// <summary>Waits in the whole seconds of <see cref="GameClock.TimeSinceStart"/>, counted from its creation.</summary>
public sealed class WaitForGameClockRealtimeSeconds(float seconds) : Wait
{
    private readonly double waitTime = (double)GameClock.TimeSinceStart + seconds;

    public override bool IsDone => GameClock.TimeSinceStart >= waitTime;
}
