using System.Diagnostics;
using SkiaSharp;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// What it costs to look at the advanced city, in a window of 1600 × 900 without a graphics card, with the world and all. The
/// baseline stretches one picture over such a window.
/// </summary>
internal sealed class RestingWindowBenchmark : IBenchmark
{
    private const int Seconds = 30, FramesPerSecond = 60;

    public void Run(Report report)
    {
        var folder = Directory.CreateTempSubdirectory("tessary-");
        TimedStart.Prepare(folder.FullName, StartingWorld.Advanced);
        var share = RestingProgram.Observe(folder.FullName, "1600x900", ShareOfCore);
        var picture = OnePicture();
        report.Figure("of a core", 100 * share, "%");
        report.Figure(
            $"a frame against one picture of {picture.TotalMilliseconds:0.00} ms", share / FramesPerSecond / picture.TotalSeconds,
            "×", 3);
        folder.Delete(recursive: true);
    }

    private static double ShareOfCore(int process)
    {
        using var program = Process.GetProcessById(process);
        var (before, start) = (program.TotalProcessorTime, Stopwatch.GetTimestamp());
        RestingProgram.Pause(Seconds);
        program.Refresh();
        return (program.TotalProcessorTime - before) / Stopwatch.GetElapsedTime(start);
    }

    private static TimeSpan OnePicture()
    {
        using var surface = SKSurface.Create(new SKImageInfo(1600, 900));
        using var bitmap = new SKBitmap(512, 512, isOpaque: true);
        using var picture = SKImage.FromBitmap(bitmap);
        return Enumerable.Range(0, 100).Min(_ =>
        {
            var start = Stopwatch.GetTimestamp();
            surface.Canvas.DrawImage(picture, SKRect.Create(1600, 900), new SKSamplingOptions(SKFilterMode.Linear));
            return Stopwatch.GetElapsedTime(start);
        });
    }
}
