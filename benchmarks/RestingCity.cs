using System.Diagnostics;
using System.Globalization;
using SkiaSharp;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Tests.Game.City;
using Tessary.Platform.Drawing;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>The advanced city on a screen of 1280 × 720 without a graphics card, for measuring memory.</summary>
internal sealed class RestingCity : IDisposable
{

    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720));
    private readonly Action draw;

    public RestingCity()
    {
        // As in the program, pictures are read ahead, and let go when nobody looks at them.
        Mayor = new Mayor(StartingWorld.Advanced, prepare: client => client.Stage.DecodesAhead = true);
        Mayor.Client.Stage.ScreenSize = new(1280, 720);
        var renderer = Mayor.Client.Stage.Get<Renderer>();
        draw = () => renderer.Draw(surface.Canvas);
        Mayor.AwaitEvent();
    }

    public Mayor Mayor { get; }

    /// <summary>In megabytes, with all that a process has in memory.</summary>
    public static double Resident(int process) => double.Parse(
        File.ReadLines($"/proc/{process}/status").First(line => line.StartsWith("VmRSS:", StringComparison.Ordinal))[6..^2],
        CultureInfo.InvariantCulture) / 1024;

    public void Play(double seconds)
    {
        const double FrameLength = 0.1;
        for (var left = seconds; left > 0; left -= FrameLength)
        {
            Mayor.Client.Host.Clock.Advance(TimeSpan.FromSeconds(FrameLength));
            Mayor.Client.Stage.RunFrame(draw);
        }
    }

    /// <summary>What stays when all windows are closed and nobody has touched anything for a while.</summary>
    public double Measure()
    {
        Mayor.CloseGreetings();
        Rest(75);
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        Rest(5);
        return Resident(Environment.ProcessId);
    }

    public void CloseWindows()
    {
        Mayor.Get<CloseAllDialogsCommand>().Execute();
        Play(0.4);
    }

    public void Dispose()
    {
        Mayor.Dispose();
        surface.Dispose();
    }

    private void Rest(double realSeconds)
    {
        using var pause = new ManualResetEventSlim();
        for (var resting = Stopwatch.StartNew(); resting.Elapsed.TotalSeconds < realSeconds; pause.Wait(20))
            Play(0.1);
    }
}
