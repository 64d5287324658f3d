namespace Tessary.Client.Core.Libraries.Threads;

public interface IBackgroundThreadQueueService
{
    /// <summary>
    /// Tasks run one at a time, in the order in which they were queued. Their results arrive in the same order.
    /// </summary>
    void QueueOnBackgroundThread<TResult>(IBackgroundTask<TResult> backgroundTask);
}

/// <summary>
/// Runs tasks on a background thread, and passes their results to the main thread. If there is no
/// <see cref="MainThreadQueueService"/> when a task is queued, its result is lost.
/// </summary>
public sealed class BackgroundThreadQueueService(IBackgroundExecutor executor) : IBackgroundThreadQueueService
{
    private int unfinished;

    /// <summary>Whether all background work is done. Its results may still wait for the main thread.</summary>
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
