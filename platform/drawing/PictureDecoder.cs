namespace Tessary.Platform.Drawing;

/// <summary>
/// Decodes pictures on the thread pool, but leaves some of its threads to other work, such as talking to the server. If a thread
/// needs a picture that no worker has begun to decode, the thread decodes that picture itself. Workers take the newest picture
/// first, while a thread that draws begins with the oldest. So they seldom want the same picture.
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
