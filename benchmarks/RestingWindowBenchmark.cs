using System.Diagnostics;
using SkiaSharp;

namespace Tessary.Benchmarks;

/// <summary>
/// Measures the processor time that the game and its local world use while a window of 1600 × 900 shows the advanced city,
/// without a graphics card. The baseline stretches one picture over an area of the same size. Needs xvfb-run.
/// </summary>
internal sealed class RestingWindowBenchmark : IBenchmark
{
    private const int FramesPerSecond = 60;

    public void Run(Report report)
    {
        var rest = RestingProgram.Observe("1600x900");
        var picture = OnePicture();
        report.Figure("windows over the city", rest.OpenWindows, "", 0);
        report.Figure("of a core", 100 * rest.ShareOfCore, "%", 45);
        report.Figure(
            $"a frame against one picture of {picture.TotalMilliseconds:0.00} ms",
            rest.ShareOfCore / FramesPerSecond / picture.TotalSeconds, "×", 2);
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
