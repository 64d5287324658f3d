/*
 * Adapts work without a result to IBackgroundTask: DoBackgroundWork runs the subclass's method and
 * returns a constant 1.
 */
namespace Tessary.Client.Core.Libraries.Threads;

/// <summary>A background task without a result.</summary>
public abstract class AbstractResultLessBackgroundTask : IBackgroundTask<int>
{
    public int DoBackgroundWork()
    {
        DoBackgroundWorkWithoutResult();
        return 1;
    }

    /// <summary>
    /// Override this to act on the main thread afterwards.
    /// </summary>
    public virtual void HandleResult(int result)
    {
    }

    protected abstract void DoBackgroundWorkWithoutResult();
}
