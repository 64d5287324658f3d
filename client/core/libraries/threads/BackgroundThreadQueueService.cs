namespace Tessary.Client.Core.Libraries.Threads;

/// <summary>Results come back through the <see cref="MainThreadQueueService"/> there is when the task is queued.</summary>
public sealed class BackgroundThreadQueueService(IBackgroundExecutor executor) : IBackgroundThreadQueueService
{
    public void QueueOnBackgroundThread<TResult>(IBackgroundTask<TResult> backgroundTask)
    {
        var mainThread = MainThreadQueueService.Instance;
        executor.ExecuteAction(() =>
        {
            var result = backgroundTask.DoBackgroundWork();
            mainThread?.Queue(() => backgroundTask.HandleResult(result));
        });
    }
}
