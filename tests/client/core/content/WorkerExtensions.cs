namespace Tessary.Client.Tests.Core.Content;

public static class WorkerExtensions
{
    /// <summary>Runs frames until all that is queued on the worker has been done and its results are in.</summary>
    public static void Drain(this IBackgroundThreadQueueService worker, HeadlessHost host)
    {
        var isDone = false;
        worker.QueueOnBackgroundThread(new Marker(_ => isDone = true));
        host.RunUntil(() => isDone);
    }

    private sealed class Marker(Action<int> callback) : AbstractCallbackBackgroundTask<int>(callback)
    {
        public override int DoBackgroundWork() => 0;
    }
}
