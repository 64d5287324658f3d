namespace Tessary.Client.Core.Frame.Timing;

/// <summary>A single-shot timer; setting it again replaces what was pending. The callback may set it anew.</summary>
public sealed class GameClockTimer
{
    private DelayedCall? delayedCall;

    /// <summary>Rounds up to whole seconds, so that the time is really over when the callback runs.</summary>
    public void Set(RemainingTime remainingTime, Action elapsedCallback) =>
        Set((int)Math.Ceiling(remainingTime.GetPreciseRemainingTime() / 1000.0), elapsedCallback);

    /// <param name="remainingTime">Seconds. With less than one the timer is only cleared: the callback never runs.</param>
    public void Set(int remainingTime, Action elapsedCallback)
    {
        Clear();
        if (remainingTime >= 1)
            delayedCall = GameClock.DelayCall(() => elapsedCallback(), remainingTime);
    }

    public void Clear()
    {
        GameClock.RemoveDelayedCall(delayedCall);
        delayedCall = null;
    }
}
