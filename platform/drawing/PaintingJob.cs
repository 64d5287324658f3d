using System.Diagnostics;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>One drawing that several cores paint, each another part of it.</summary>
internal sealed class PaintingJob : IThreadPoolWorkItem
{
    private const int Probation = 30;

    private static readonly int MostHelpers = Math.Min(7, Environment.ProcessorCount - 1);
    private static readonly TimeSpan Tolerance = TimeSpan.FromMilliseconds(0.5);

    // On a busy machine a helper that has to wait for a core holds up all others, so only as many are asked as have time.
    private static int helpers = MostHelpers, sinceChange;

    private readonly ManualResetEventSlim isDone = new();
    private readonly SKPicture drawing;
    private readonly IReadOnlyList<SKCanvas> parts;
    private int lastTaken = -1, unpainted;

    private PaintingJob(SKPicture drawing, IReadOnlyList<SKCanvas> parts) =>
        (this.drawing, this.parts, unpainted) = (drawing, parts, parts.Count);

    /// <summary>Whether other cores have time to help just now. While they have none, it is tried again now and then.</summary>
    public static bool FindsHelp
    {
        get
        {
            if (helpers == 0 && MostHelpers > 0 && ++sinceChange >= Probation)
                (helpers, sinceChange) = (1, 0);
            return helpers > 0;
        }
    }

    /// <summary>Returns once every part is painted.</summary>
    /// <param name="drawing">What all of them show a part of.</param>
    /// <param name="parts">At least one. Each has pixels of its own, and is moved to its place in the drawing.</param>
    public static void Paint(SKPicture drawing, IReadOnlyList<SKCanvas> parts)
    {
        var job = new PaintingJob(drawing, parts);
        for (var i = Math.Min(helpers, parts.Count - 1); i > 0; i--)
            ThreadPool.UnsafeQueueUserWorkItem(job, preferLocal: false);
        var start = Stopwatch.GetTimestamp();
        job.Execute();
        var own = Stopwatch.GetElapsedTime(start);
        job.isDone.Wait();
        Adapt(isLate: Stopwatch.GetElapsedTime(start) > own * 1.5 + Tolerance);
    }

    // Whoever comes late finds nothing left to take.
    public void Execute()
    {
        int part;
        while ((part = Interlocked.Increment(ref lastTaken)) < parts.Count)
        {
            try
            {
                var canvas = parts[part];
                var depth = canvas.Save();
                drawing.Playback(canvas);
                canvas.RestoreToCount(depth);
            }
            finally
            {
                if (Interlocked.Decrement(ref unpainted) == 0)
                    isDone.Set();
            }
        }
    }

    private static void Adapt(bool isLate)
    {
        if (isLate)
            (helpers, sinceChange) = (helpers / 2, 0);
        else if (helpers < MostHelpers && ++sinceChange >= Probation)
            (helpers, sinceChange) = (helpers + 1, 0);
    }
}
