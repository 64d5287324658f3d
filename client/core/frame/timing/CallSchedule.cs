using Tessary.Api;

namespace Tessary.Client.Core.Frame.Timing;

/// <summary>Holds the delayed calls of the <see cref="GameClock"/>, and runs those that are due in each frame.</summary>
internal sealed class CallSchedule
{
    private readonly List<DelayedCall> calls = [];

    public CallSchedule() => Stage.Current.On(FramePhase.Events, Step);

    public ForwardTime Time { get; } = new(Stage.Current.Time.Clock);

    public bool IsPaused { get; set; }

    public long Now => Time.Count(TimeSpan.TicksPerMillisecond);

    public DelayedCall Add(IDelayedCallHandler? handler, float interval, bool once)
    {
        var call = new DelayedCall(handler, interval, once, Now);
        calls.Add(call);
        return call;
    }

    public void RemoveAll()
    {
        foreach (var call in calls)
            call.Handler = null;
    }

    private static void Run(DelayedCall call, IDelayedCallHandler handler)
    {
        if (call.IsRemovedAfterExecute)
            call.Handler = null;
        try
        {
            handler.Execute();
        }
        catch (Exception exception)
        {
            call.Handler = null;
            ErrorTracking.RecordException(
                exception.GetType().Name + exception.StackTrace?.Split('\n', 2)[0],
                $"GameClockDelayedCallFailed. Handler: ({handler.GetHandlerIdentity()}) (Exception: {exception})",
                exception);
        }
    }

    // Handlers may add and remove calls during this loop. The loop runs backwards, so it does not reach calls that are added at
    // the end. Removed calls stay in the list until the loop is over.
    private void Step()
    {
        var now = Now;
        for (var i = IsPaused ? -1 : calls.Count - 1; i >= 0; i--)
        {
            var call = calls[i];
            if (call.Handler is not { } handler || handler.IsNullHandler())
            {
                call.Handler = null;
            }
            else if (call.DueTime <= now)
            {
                call.Advance(now);
                Run(call, handler);
            }
        }

        calls.RemoveAll(static call => !call.IsPending);
    }
}
