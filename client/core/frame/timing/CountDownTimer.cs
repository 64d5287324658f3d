namespace Tessary.Client.Core.Frame.Timing;

/// <summary>
/// Counts down to a time, and reports the remaining seconds: first immediately, then every second. A new start replaces the
/// countdown that is running.
/// </summary>
public sealed class CountDownTimer
{
    private DelayedCall? delayedCall;
    private Action<double>? intervalCallback;
    private Action? finishedCallback;
    private DateTime endTime;

    /// <summary>The time is rounded up to whole seconds, so that it is really over at the end.</summary>
    public void Start(RemainingTime remainingTime, Action<double>? intervalCallback, Action? finishedCallback = null) =>
        Start(Math.Ceiling(remainingTime.GetPreciseRemainingTime() / 1000.0), intervalCallback, finishedCallback);

    /// <param name="totalTime">Seconds from now.</param>
    public void Start(double totalTime, Action<double>? intervalCallback, Action? finishedCallback = null) =>
        Start(GameClock.UtcNow.AddSeconds(totalTime), intervalCallback, finishedCallback);

    /// <param name="endTime">In UTC.</param>
    public void Start(DateTime endTime, Action<double>? intervalCallback, Action? finishedCallback = null)
    {
        Stop();
        this.endTime = endTime;
        this.intervalCallback = intervalCallback;
        this.finishedCallback = finishedCallback;

        // The call must exist before the first tick, because the callbacks of that tick may stop or restart this timer.
        var call = delayedCall = GameClock.OneSecondCall(Tick);
        try
        {
            Tick();
        }
        catch
        {
            GameClock.RemoveDelayedCall(call);
            throw;
        }
    }

    public void Stop() => GameClock.RemoveDelayedCall(delayedCall);

    private void Tick()
    {
        var remaining = (endTime - GameClock.UtcNow).TotalSeconds;
        if (remaining > 0)
        {
            intervalCallback?.Invoke(remaining);
            return;
        }

        Stop();
        finishedCallback?.Invoke();
    }
}
