namespace Tessary.Client.Core.Frame.Timing;

/// <summary>Runs a callback once, after a given time. Setting the timer again cancels the pending callback.</summary>
public sealed class GameClockTimer
{
    private DelayedCall? delayedCall;

    /// <summary>The time is rounded up to whole seconds, so that it is really over when the callback runs.</summary>
    public void Set(RemainingTime remainingTime, Action elapsedCallback) =>
        Set((int)Math.Ceiling(remainingTime.GetPreciseRemainingTime() / 1000.0), elapsedCallback);

    /// <param name="remainingTime">
    /// The time in seconds. If it is less than 1, the timer is only cleared, and the callback never runs.
    /// </param>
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
