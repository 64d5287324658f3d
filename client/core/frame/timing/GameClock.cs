namespace Tessary.Client.Core.Frame.Timing;

/// <summary>What a <see cref="DelayedCall"/> runs.</summary>
public interface IDelayedCallHandler
{
    void Execute();

    /// <summary>Names the target in error reports.</summary>
    string GetHandlerIdentity();

    /// <summary>Whether there is nothing to run; the clock then drops the call.</summary>
    bool IsNullHandler();
}

/// <param name="callback">What the caller gave, to be named in reports.</param>
/// <param name="invoke">Calls it with its arguments.</param>
internal sealed class DelayedCallHandler(Delegate? callback, Action? invoke) : IDelayedCallHandler
{
    public void Execute() => invoke?.Invoke();

    public string GetHandlerIdentity() => callback is null
        ? "<NULL CALLBACK>"
        : $"Type: {callback.Target?.GetType().FullName ?? "<NO-TYPE>"}, Method: {callback.Method.Name}";

    public bool IsNullHandler() => callback?.Target is null;
}

/// <summary>
/// The game's time base and its scheduler of delayed and repeating calls, on the main thread. It counts real time from its first
/// use, also in the background and while paused. Calls that are due in the same frame run newest first. A call that is registered
/// by another one waits for the next frame. A call that throws is reported and removed. A callback must not be a static method,
/// because the clock never runs a callback that has no target object.
/// </summary>
public static class GameClock
{
    /// <summary>Whole seconds; steps up whenever the wall clock passes a whole second.</summary>
    public static int TimeSinceStart => (int)Schedule.Time.Count(TimeSpan.TicksPerSecond);

    /// <summary>Never goes backwards, even when the device's date does.</summary>
    public static long TimeSinceStartMilliSec => Schedule.Now;

    /// <summary>
    /// The device's date and time, or the server's if the device's clock is behind. Never goes backwards either.
    /// </summary>
    public static DateTime UtcNow => Schedule.Time.Now.UtcDateTime;

    private static CallSchedule Schedule => Stage.Current.Get<CallSchedule>();

    /// <param name="interval">Seconds until the first run, and between runs.</param>
    /// <param name="once">False repeats the call until it is removed.</param>
    public static DelayedCall DelayCall(Action? callback, float interval, bool once = true) =>
        AddDelayedCall(new DelayedCallHandler(callback, callback), interval, once);

    public static DelayedCall DelayCall<T>(Action<T> callback, float interval, T arg1, bool once) =>
        AddDelayedCall(new DelayedCallHandler(callback, () => callback(arg1)), interval, once);

    public static DelayedCall DelayCall<T1, T2>(Action<T1, T2> callback, float interval, T1 arg1, T2 arg2, bool once) =>
        AddDelayedCall(new DelayedCallHandler(callback, () => callback(arg1, arg2)), interval, once);

    /// <summary>
    /// Repeats the call every second. An immediate first run happens before this method returns, so the callback cannot remove
    /// the call yet.
    /// </summary>
    public static DelayedCall OneSecondCall(Action callback, bool executeImmediate = false)
    {
        if (executeImmediate)
            callback();
        return DelayCall(callback, 1, once: false);
    }

    public static DelayedCall AddDelayedCall(IDelayedCallHandler? delayedCallHandler, float interval, bool once) =>
        Schedule.Add(delayedCallHandler, interval, once);

    /// <summary>The call will not run again, not even later in this frame.</summary>
    public static void RemoveDelayedCall(DelayedCall? delayedCall) => delayedCall?.Handler = null;

    public static void RemoveAllCalls() => Schedule.RemoveAll();

    /// <summary>While paused nothing runs; afterwards each call that fell due runs once.</summary>
    public static void SetPause(bool isPaused)
    {
        ErrorTracking.Log($"GameClock | Setting pause to {isPaused}");
        Schedule.IsPaused = isPaused;
    }

    /// <summary>Takes over the server's time if it is ahead, so that the server's dates mean the same on this device.</summary>
    internal static void CatchUpWith(DateTimeOffset worldTime) => Schedule.Time.CatchUpWith(worldTime);
}
