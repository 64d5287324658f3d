using System.Collections.Concurrent;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Threads that sleep until there is something to paint. The .NET thread pool is not used, because its threads often start too
/// late, and keep their cores busy for a while after each frame.
/// </summary>
internal static class PaintingHelpers
{
    /// <summary>The number of helper threads. One core is left for the thread that asks for help.</summary>
    public static readonly int ThreadCount = Math.Min(7, Environment.ProcessorCount - 1);

    // Each thread wakes at most this many others, which then wake more. So no thread spends much time on waking others.
    private const int WokenByEach = 2;

    private static readonly ConcurrentQueue<PaintingJob> Asked = new();
    private static readonly Semaphore Calls = new(0, int.MaxValue);
    private static int started;

    /// <summary>Asks the given number of threads to help with a job. They begin as soon as they can.</summary>
    public static void Ask(PaintingJob job, int helpers)
    {
        if (helpers <= 0)
            return;
        for (var i = 0; i < helpers; i++)
            Asked.Enqueue(job);
        if (Interlocked.Exchange(ref started, 1) == 0)
            Start(ThreadCount);
        Wake(helpers);
    }

    // Starting a thread returns only when the new thread runs. So each thread starts the next one, and the caller waits only for
    // the first.
    private static void Start(int count)
    {
        if (count > 0)
            new Thread(() => { Start(count - 1); Help(); }) { IsBackground = true, Name = "Painting" }.UnsafeStart();
    }

    private static void Wake(int wanted)
    {
        if (wanted > 0)
            Calls.Release(Math.Min(wanted, WokenByEach));
    }

    private static void Help()
    {
        while (Calls.WaitOne())
        {
            if (!Asked.TryDequeue(out var job))
                continue;
            Wake(Asked.Count);
            do
                job.Execute();
            while (Asked.TryDequeue(out job));
        }
    }
}
