namespace Tessary.Client.Core.Libraries.Threads;

public interface IBackgroundThreadQueueService
{
    /// <summary>Tasks run one at a time, and their results arrive, in the order they were queued.</summary>
    void QueueOnBackgroundThread<TResult>(IBackgroundTask<TResult> backgroundTask);
}
