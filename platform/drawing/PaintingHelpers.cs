using System.Collections.Concurrent;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Threads that sleep until there is something to paint. The threads of the pool would come one after the other, often too late,
/// and keep their cores busy for a while after each frame.
/// </summary>
internal static class PaintingHelpers
{
    /// <summary>The number of these threads. One core is left for the thread that asks for help.</summary>
    public static readonly int Most = Math.Min(7, Environment.ProcessorCount - 1);

    // Waking a thread takes time, so each thread that wakes up wakes others.
    private const int WokenByEach = 2;

    private static readonly ConcurrentQueue<PaintingJob> Asked = new();
    private static readonly Semaphore Calls = new(0, int.MaxValue);
    private static int started;

    /// <summary>Lets that many threads help as soon as they can.</summary>
    public static void Ask(PaintingJob job, int helpers)
    {
        if (helpers <= 0)
            return;
        for (var i = 0; i < helpers; i++)
            Asked.Enqueue(job);
        if (Interlocked.Exchange(ref started, 1) == 0)
            Start(Most);
        Wake(helpers);
    }

    // Starting a thread returns only once it runs, so each thread starts the next.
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
