using System.Diagnostics;
using System.Runtime.ExceptionServices;

namespace Tessary.Platform.Drawing;

/// <summary>A picture that several processor cores paint at the same time. Each core paints different parts.</summary>
internal sealed class PaintingJob
{
    private const int Probation = 30;

    private static readonly TimeSpan Tolerance = TimeSpan.FromMilliseconds(0.5);

    // How many helper threads are asked to paint. On a busy machine, a helper may have to wait for a free core, which delays the
    // whole picture. So this number is halved whenever a picture was late, and slowly grows again.
    private static int helpers = PaintingHelpers.ThreadCount, sinceChange;

    private readonly ManualResetEventSlim isDone = new();
    private readonly int parts;
    private readonly Action<int> paint;
    private int lastTaken = -1, unpainted;
    private ExceptionDispatchInfo? failure;

    private PaintingJob(int parts, Action<int> paint) => (this.parts, this.paint, unpainted) = (parts, paint, parts);

    /// <summary>
    /// Whether other cores have time to help. While they have no time, the answer is still true now and then, to try them again.
    /// </summary>
    public static bool FindsHelp
    {
        get
        {
            if (helpers == 0 && PaintingHelpers.ThreadCount > 0 && ++sinceChange >= Probation)
            {
                helpers = 1;
                sinceChange = 0;
            }

            return helpers > 0;
        }
    }

    /// <summary>
    /// Paints all parts on several cores, and returns when every part is done. If painting a part threw an exception, rethrows
    /// it.
    /// </summary>
    /// <param name="parts">The number of parts; at least one.</param>
    /// <param name="paint">
    /// Paints the part with the given number. Parts are painted at the same time, so no pixel may belong to two of them.
    /// </param>
    public static void Paint(int parts, Action<int> paint)
    {
        var job = new PaintingJob(parts, paint);
        PaintingHelpers.Ask(job, Math.Min(helpers, parts - 1));
        var start = Stopwatch.GetTimestamp();
        job.Execute();
        var own = Stopwatch.GetElapsedTime(start);
        job.isDone.Wait();
        Adapt(isLate: Stopwatch.GetElapsedTime(start) > own * 1.5 + Tolerance);
        job.failure?.Throw();
    }

    /// <summary>Paints one part after the other until none is left. Each core that helps calls this method.</summary>
    public void Execute()
    {
        int part;
        while ((part = Interlocked.Increment(ref lastTaken)) < parts)
        {
            try
            {
                paint(part);
            }
            catch (Exception exception)
            {
                failure = ExceptionDispatchInfo.Capture(exception);
            }

            if (Interlocked.Decrement(ref unpainted) == 0)
                isDone.Set();
        }
    }

    private static void Adapt(bool isLate)
    {
        if (isLate)
        {
            helpers /= 2;
            sinceChange = 0;
        }
        else if (helpers < PaintingHelpers.ThreadCount && ++sinceChange >= Probation)
        {
            helpers++;
            sinceChange = 0;
        }
    }
}
