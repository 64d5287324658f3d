using System.Diagnostics;
using System.Runtime.ExceptionServices;

namespace Tessary.Platform.Drawing;

/// <summary>A picture that several processor cores paint together, each core other parts.</summary>
internal sealed class PaintingJob
{
    private const int Probation = 30;

    private static readonly TimeSpan Tolerance = TimeSpan.FromMilliseconds(0.5);

    // How many helpers are asked. On a busy machine a helper that has to wait for a core holds up all others, so only as many are
    // asked as have time.
    private static int helpers = PaintingHelpers.Most, sinceChange;

    private readonly ManualResetEventSlim isDone = new();
    private readonly int parts;
    private readonly Action<int> paint;
    private int lastTaken = -1, unpainted;
    private ExceptionDispatchInfo? failure;

    private PaintingJob(int parts, Action<int> paint) => (this.parts, this.paint, unpainted) = (parts, paint, parts);

    /// <summary>Whether other cores have time to help just now. While they have none, it is tried again now and then.</summary>
    public static bool FindsHelp
    {
        get
        {
            if (helpers == 0 && PaintingHelpers.Most > 0 && ++sinceChange >= Probation)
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

    /// <summary>Paints parts as long as there are any. A helper that comes late finds none.</summary>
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
        else if (helpers < PaintingHelpers.Most && ++sinceChange >= Probation)
        {
            helpers++;
            sinceChange = 0;
        }
    }
}
