namespace Tessary.Client.Core.Frame.Timing;

/// <summary>
/// Waits for some seconds of real time. <see cref="GameClock.TimeSinceStart"/> counts only whole seconds, so the wait can be up
/// to a second shorter or longer.
/// </summary>
public sealed class WaitForGameClockRealtimeSeconds(float seconds) : Wait
{
    private readonly double waitTime = (double)GameClock.TimeSinceStart + seconds;

    public override bool IsDone => GameClock.TimeSinceStart >= waitTime;
}
