using System.Collections;

namespace Tessary.Platform.Routines;

/// <summary>
/// Runs an enumerator step by step while frames go by. A step may yield a <see cref="WaitForSeconds"/>, a
/// <see cref="WaitForEndOfFrame"/> or any <see cref="Wait"/>, such as another routine. If a step yields another enumerator, the
/// steps of that enumerator run first, without losing a frame. After any other value, the next step runs in the next frame.
/// However the routine ends, its <c>finally</c> blocks run, innermost first.
/// </summary>
public sealed class Routine : Wait
{
    // Allows for rounding errors in the sum of frame times. Without this, a wait of n frames would often take n + 1.
    private const double Tolerance = 1e-5;

    private readonly Stack<IEnumerator> stack = new();
    private readonly FrameTime time;
    private Component? host;
    private bool stepping;
    private int yieldedInFrame = -1;
    private double due;

    internal Routine(Component host, IEnumerator steps, FrameTime time)
    {
        this.host = host;
        this.time = time;
        Steps = steps;
        stack.Push(steps);
        (host.RunningRoutines ??= []).Add(this);
    }

    /// <summary>Whether the routine has ended: it has run all its steps, was stopped or failed.</summary>
    public override bool IsDone => host is null;

    /// <summary>The exception that ended the routine, or null. The exception has been logged.</summary>
    public Exception? Failure { get; private set; }

    internal IEnumerator? Steps { get; private set; }

    internal object? Awaited { get; private set; }

    /// <summary>Ends the routine. If a step of the routine itself calls this, that step still runs to its next yield.</summary>
    public void Stop()
    {
        if (host is null)
            return;
        host.RunningRoutines!.Remove(this);
        host = null;
        Steps = null;
        Awaited = null;
        if (!stepping)
            Unwind();
    }

    /// <summary>Runs the next step if the routine no longer has to wait.</summary>
    /// <param name="endOfFrame">Whether the frame has ended. Only then is a <see cref="WaitForEndOfFrame"/> over.</param>
    internal void Resume(bool endOfFrame = false)
    {
        if (host is null || stepping)
            return;
        stepping = true;
        try
        {
            if (WaitIsOver(endOfFrame))
                Step();
        }
        catch (Exception exception)
        {
            Failure = exception;
            Log.Exception(exception, $"Routine of {host}");
            Stop();
        }

        stepping = false;
        if (host is null)
            Unwind();
    }

    private bool WaitIsOver(bool endOfFrame) => Awaited switch
    {
        WaitForEndOfFrame => endOfFrame,
        Wait wait => wait.IsDone,
        _ => time.Frame > yieldedInFrame && time.Elapsed + Tolerance >= due,
    };

    private void Step()
    {
        while (host is not null)
        {
            if (!stack.TryPeek(out var top))
            {
                Stop();
            }
            else if (!top.MoveNext())
            {
                (stack.Pop() as IDisposable)?.Dispose();
            }
            else if (top.Current is IEnumerator inner)
            {
                stack.Push(inner);
            }
            else if (host is not null && top.Current is not Wait { IsDone: true })
            {
                Awaited = top.Current;
                yieldedInFrame = time.Frame;
                due = time.Elapsed + ((Awaited as WaitForSeconds)?.Seconds ?? 0);
                return;
            }
        }
    }

    private void Unwind()
    {
        while (stack.TryPop(out var steps))
        {
            try
            {
                (steps as IDisposable)?.Dispose();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, "Ending a routine");
            }
        }
    }
}
