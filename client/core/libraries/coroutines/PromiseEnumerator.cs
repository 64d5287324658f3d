using System.Runtime.ExceptionServices;

namespace Tessary.Client.Core.Libraries.Coroutines;

/// <summary>
/// The reason why a promise failed. A routine can yield such an object to make its promise fail without an exception.
/// </summary>
public sealed class PromiseFailureYieldInstruction(string error, Exception? originalException = null) : Wait
{
    public string Error => error;

    public Exception? OriginalException => originalException;

    public override bool IsDone => true;
}

/// <summary>
/// Runs a routine and the routines that it yields, and records whether that succeeded. Another routine can yield this promise to
/// wait until it has succeeded or failed.
/// </summary>
public class PromiseEnumerator(IEnumerator routine, Component host) : IEnumerator
{
    private const string RoutineHandleYielded =
        "Cannot yield on a Engine Coroutine inside a PromiseEnumerator\n" +
        ". Your options: - yield CoroutineProvider.StartCoroutineWithPromise(IEnumerator your);\n" +
        "- yield an IEnumerator, a CustomYieldInstructionor or a PromiseCustomYieldInstruction;" +
        "- start a detached engine coroutine and use a flag to wait (yield return null)";

    private readonly Stack<IEnumerator> stack = new([routine]);
    private Routine? driver;
    private Wait? awaited;
    private int lastSyncedFrame = -1;
    private bool waitAFrame = true, hasWaitedFrameInDepth, stopped;

    /// <summary>Always null, which means to wait for the next frame.</summary>
    public object? Current => null;

    public bool HasSucceeded { get; private set; }

    public PromiseFailureYieldInstruction? Failure { get; private set; }

    private bool HasEnded => stopped || IsMarkedAsFinished();

    /// <summary>Whether the promise has succeeded or failed. Stays false if the promise is stopped before it ends.</summary>
    public bool IsMarkedAsFinished() => HasSucceeded || Failure is not null;

    /// <summary>Returns whether the promise is still running. Calling this method does not advance the routine.</summary>
    public bool MoveNext() => !HasEnded;

    public void Reset() => throw new NotSupportedException("Promise enumerator reset is not supported");

    internal PromiseEnumerator Start()
    {
        driver = host.StartRoutine(Drive());
        stopped |= driver.IsDone;
        return this;
    }

    internal void Stop()
    {
        stopped = true;
        driver?.Stop();
    }

    /// <summary>
    /// Called when a nested routine has ended. Returns whether the routine that yielded the nested one must wait for a new frame.
    /// </summary>
    /// <param name="nestedRoutineTookTime">Whether the nested routine has already waited for a frame.</param>
    protected virtual bool WaitsAfterReturn(bool nestedRoutineTookTime) => !nestedRoutineTookTime;

    private static IEnumerator WaitOut(object instruction)
    {
        yield return instruction;
    }

    private IEnumerator Drive()
    {
        try
        {
            while (GuardedStep())
                yield return null;
        }
        finally
        {
            stopped = true;
            while (stack.TryPop(out var steps))
                (steps as IDisposable)?.Dispose();
        }
    }

    /// <summary>
    /// Runs a step of the routine. An exception is recorded as a failure before it is rethrown, so that other routines do not
    /// wait for this routine forever.
    /// </summary>
    private bool GuardedStep()
    {
        try
        {
            Step();
        }
        catch (Exception exception)
        {
            Failure = new PromiseFailureYieldInstruction(exception.Message, exception);
        }

        if (Failure?.OriginalException is { } cause)
            ExceptionDispatchInfo.Throw(cause);
        return !HasEnded;
    }

    private void Step()
    {
        while (!HasEnded && driver is not { IsDone: true } && MayStep() && awaited is not { IsDone: false })
        {
            awaited = null;
            var steps = stack.Peek();
            if (steps.MoveNext())
            {
                Accept(steps.Current);
                continue;
            }

            (stack.Pop() as IDisposable)?.Dispose();
            if (stack.Count == 0)
                HasSucceeded = true;
            else
                waitAFrame = WaitsAfterReturn(hasWaitedFrameInDepth);
        }
    }

    private bool MayStep()
    {
        if (!waitAFrame)
            return true;
        var frame = host.Stage.Time.Frame;
        if (frame == lastSyncedFrame)
            return false;
        lastSyncedFrame = frame;
        hasWaitedFrameInDepth = true;
        return true;
    }

    private void Accept(object? yielded)
    {
        switch (yielded)
        {
            case Routine:
                throw new NotSupportedException(RoutineHandleYielded);
            case PromiseFailureYieldInstruction failure:
                Failure = failure;
                break;
            case Wait or WaitForSeconds or WaitForEndOfFrame:
                awaited = yielded as Wait ?? host.StartRoutine(WaitOut(yielded));
                waitAFrame = false;
                break;
            case IEnumerator nested:
                stack.Push(nested);
                waitAFrame = hasWaitedFrameInDepth = false;
                break;
            default:
                waitAFrame = true;
                lastSyncedFrame = host.Stage.Time.Frame;
                break;
        }
    }
}
