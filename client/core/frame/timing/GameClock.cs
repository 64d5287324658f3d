namespace Tessary.Client.Core.Frame.Timing;

/// <summary>The code that a <see cref="DelayedCall"/> runs.</summary>
public interface IDelayedCallHandler
{
    void Execute();

    /// <summary>Describes the handler, for error reports.</summary>
    string GetHandlerIdentity();

    /// <summary>
    /// Whether the handler has nothing to run. If so, <see cref="GameClock"/> removes the <see cref="DelayedCall"/>.
    /// </summary>
    bool IsNullHandler();
}

/// <param name="callback">The caller's delegate. Error reports contain its name.</param>
/// <param name="invoke">Calls the caller's delegate with its arguments.</param>
internal sealed class DelayedCallHandler(Delegate? callback, Action? invoke) : IDelayedCallHandler
{
    public void Execute() => invoke?.Invoke();

    public string GetHandlerIdentity() => callback is null
        ? "<NULL CALLBACK>"
        : $"Type: {callback.Target?.GetType().FullName ?? "<NO-TYPE>"}, Method: {callback.Method.Name}";

    public bool IsNullHandler() => callback?.Target is null;
}

/// <summary>
/// Measures the game's time, and runs delayed and repeating calls on the main thread. The time also goes on in the background and
/// while calls are paused. Calls that are due in the same frame run newest first. If a call throws, the exception is reported and
/// the call is removed. A callback must not be a static method, because the clock never runs a callback that has no target
/// object.
/// </summary>
public static class GameClock
{
    /// <summary>
    /// The number of seconds since this clock was first used. Changes at the same moment as the seconds of <see cref="UtcNow"/>.
    /// </summary>
    public static int TimeSinceStart => (int)Schedule.Time.Count(TimeSpan.TicksPerSecond);

    /// <summary>Never goes backwards, even if the device's date is set back.</summary>
    public static long TimeSinceStartMilliSec => Schedule.Now;

    /// <summary>The device's date and time, or the server's if the device's clock is behind. Never goes backwards.</summary>
    public static DateTime UtcNow => Schedule.Time.Now.UtcDateTime;

    private static CallSchedule Schedule => Stage.Current.Get<CallSchedule>();

    /// <param name="interval">Seconds until the first run, and between runs.</param>
    /// <param name="once">False to repeat the call until it is removed.</param>
    public static DelayedCall DelayCall(Action? callback, float interval, bool once = true) =>
        AddDelayedCall(new DelayedCallHandler(callback, callback), interval, once);

    public static DelayedCall DelayCall<T>(Action<T> callback, float interval, T arg1, bool once) =>
        AddDelayedCall(new DelayedCallHandler(callback, () => callback(arg1)), interval, once);

    public static DelayedCall DelayCall<T1, T2>(Action<T1, T2> callback, float interval, T1 arg1, T2 arg2, bool once) =>
        AddDelayedCall(new DelayedCallHandler(callback, () => callback(arg1, arg2)), interval, once);

    /// <summary>
    /// Runs the callback every second. If <paramref name="executeImmediate"/> is set, the first run happens before this method
    /// returns, so the callback cannot use the returned object yet.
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

    /// <summary>While paused, no calls run. Afterwards, each call that is overdue runs once.</summary>
    public static void SetPause(bool isPaused)
    {
        ErrorTracking.Log($"GameClock | Setting pause to {isPaused}");
        Schedule.IsPaused = isPaused;
    }

    /// <summary>
    /// Sets this clock forward to the server's time if this clock is behind. A date from the server then means the same moment
    /// here.
    /// </summary>
    internal static void CatchUpWith(DateTimeOffset worldTime) => Schedule.Time.CatchUpWith(worldTime);
}
