namespace Tessary.Platform.Drawing;

/// <summary>
/// Decodes pictures on the pool's workers, but leaves some of them to others, such as those who talk to the server. Whoever waits
/// for a picture that none has begun decodes it meanwhile. The workers take the newest first, so that they seldom meet one who
/// draws what was loaded in that order.
/// </summary>
internal sealed class PictureDecoder : TaskScheduler
{
    public static readonly int MostWorkers = Math.Max(1, Environment.ProcessorCount / 2);

    private readonly Stack<Task> waiting = [];
    private int workers;

    public static PictureDecoder Shared { get; } = new();

    protected override void QueueTask(Task task)
    {
        lock (waiting)
        {
            waiting.Push(task);
            if (workers == MostWorkers)
                return;
            workers++;
        }

        ThreadPool.UnsafeQueueUserWorkItem(static decoder => decoder.Work(), this, preferLocal: false);
    }

    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks() => [];

    private void Work()
    {
        while (Next() is { } task)
            TryExecuteTask(task);
    }

    private Task? Next()
    {
        lock (waiting)
        {
            if (waiting.TryPop(out var next))
                return next;
            workers--;
            return null;
        }
    }
}
