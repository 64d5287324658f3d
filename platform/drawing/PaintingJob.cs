using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>One drawing that all cores paint, each another part of it.</summary>
internal sealed class PaintingJob : IThreadPoolWorkItem
{
    private const int MostHelpers = 7;

    private readonly ManualResetEventSlim isDone = new();
    private readonly SKPicture drawing;
    private readonly IReadOnlyList<SKCanvas> parts;
    private int lastTaken = -1, unpainted;

    private PaintingJob(SKPicture drawing, IReadOnlyList<SKCanvas> parts) =>
        (this.drawing, this.parts, unpainted) = (drawing, parts, parts.Count);

    /// <summary>Returns once every part is painted.</summary>
    /// <param name="drawing">What all of them show a part of.</param>
    /// <param name="parts">Each with pixels of its own, and moved to its place in the drawing.</param>
    public static void Paint(SKPicture drawing, IReadOnlyList<SKCanvas> parts)
    {
        var job = new PaintingJob(drawing, parts);
        for (var helpers = Math.Min(Math.Min(MostHelpers, Environment.ProcessorCount - 1), parts.Count - 1); helpers > 0; helpers--)
            ThreadPool.UnsafeQueueUserWorkItem(job, preferLocal: false);
        job.Execute();
        if (parts.Count > 0)
            job.isDone.Wait();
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
}
