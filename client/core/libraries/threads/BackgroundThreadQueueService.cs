namespace Tessary.Client.Core.Libraries.Threads;

public interface IBackgroundThreadQueueService
{
    /// <summary>Tasks run one at a time, and their results arrive, in the order they were queued.</summary>
    void QueueOnBackgroundThread<TResult>(IBackgroundTask<TResult> backgroundTask);
}

/// <summary>Results come back through the <see cref="MainThreadQueueService"/> there is when the task is queued.</summary>
public sealed class BackgroundThreadQueueService(IBackgroundExecutor executor) : IBackgroundThreadQueueService
{
    private int unfinished;

    /// <summary>Whether the results of all tasks wait for the main thread.</summary>
    public bool IsIdle => Volatile.Read(ref unfinished) == 0;

    public void QueueOnBackgroundThread<TResult>(IBackgroundTask<TResult> backgroundTask)
    {
        var mainThread = MainThreadQueueService.Instance;
        Interlocked.Increment(ref unfinished);
        executor.ExecuteAction(() =>
        {
            try
            {
                var result = backgroundTask.DoBackgroundWork();
                mainThread?.Queue(() => backgroundTask.HandleResult(result));
            }
            finally
            {
                Interlocked.Decrement(ref unfinished);
            }
        });
    }
}
