namespace Tessary.Client.Core.Libraries.Threads;

/// <summary>A task that only has work to do. Its result is always 1.</summary>
public abstract class AbstractResultLessBackgroundTask : IBackgroundTask<int>
{
    public int DoBackgroundWork()
    {
        DoBackgroundWorkWithoutResult();
        return 1;
    }

    public virtual void HandleResult(int result)
    {
    }

    protected abstract void DoBackgroundWorkWithoutResult();
}
