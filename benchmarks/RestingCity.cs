using System.Diagnostics;
using System.Globalization;
using SkiaSharp;
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Tests;
using Tessary.Client.Tests.Game;
using Tessary.Platform.Drawing;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>The advanced city on a screen of 1280 × 720 without a graphics card, for measuring memory.</summary>
internal sealed class RestingCity : IDisposable
{
    private const double FrameLength = 0.2;
    private const int Looks = 10;

    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720));
    private readonly Action draw;

    public RestingCity()
    {
        Mayor = new Mayor(StartingWorld.Advanced, prepare: Prepare, keepsWorld: true);
        draw = () => Mayor.Client.Stage.Get<Renderer>().Draw(surface.Canvas);
        Mayor.AwaitEvent();
    }

    public Mayor Mayor { get; }

    /// <summary>The memory of a process in megabytes: at present, or with the figure "VmHWM" at its peak so far.</summary>
    public static double MegabytesOf(int process, string figure = "VmRSS") => double.Parse(
        File.ReadLines($"/proc/{process}/status").First(line => line.StartsWith(figure, StringComparison.Ordinal))[6..^2],
        CultureInfo.InvariantCulture) / 1024;

    /// <summary>Ends the program, starts it again and enters the city.</summary>
    public void Restart()
    {
        Mayor.Client.Restart(Prepare);
        Mayor.Player.Reach(GameStateId.City);
        Mayor.CloseGreetings();
    }

    public void Play(double seconds) => Play(seconds, draw);

    /// <summary>Lets time pass by the game's clock, but draws nothing, because drawing is the slowest part of a frame.</summary>
    public void PlayWithoutDrawing(double seconds) => Play(seconds, null);

    /// <summary>
    /// Runs an action, lets time pass by the game's clock, and returns how long the slowest frame took. The first frame includes
    /// the action.
    /// </summary>
    public TimeSpan SlowestFrame(Action deed, double seconds)
    {
        var slowest = TimeSpan.Zero;
        for (var left = seconds; left > 0; left -= FrameLength)
        {
            var begin = Stopwatch.GetTimestamp();
            deed();
            Play(FrameLength);
            slowest = TimeSpan.FromTicks(Math.Max(slowest.Ticks, Stopwatch.GetElapsedTime(begin).Ticks));
            deed = static () => { };
        }

        return slowest;
    }

    public void CloseWindows()
    {
        Mayor.Get<CloseAllDialogsCommand>().Execute();
        PlayWithoutDrawing(0.4);
    }

    /// <summary>
    /// Returns how many megabytes of memory are still in use after the player has touched nothing for two minutes of the game's
    /// clock. All windows should be closed.
    /// </summary>
    public double Measure()
    {
        Mayor.CloseGreetings();

        // Clears the records of the tests' tracker, because the real program keeps none.
        Mayor.Client.Tracker.Breadcrumbs.Clear();
        Mayor.Client.Tracker.Events.Clear();

        // The painter keeps copies of pictures, such as scaled sprites. It frees those that were not drawn for 300 to 600 frames.
        Play(600 * FrameLength);

        // Takes the lowest of several measurements. The pictures of passers-by in the city are in memory only for a while, and
        // memory that is freed in one measurement may allow more to be freed in the next.
        return Enumerable.Range(0, Looks).Min(_ => Look());
    }

    public void Dispose()
    {
        Mayor.Dispose();
        surface.Dispose();
    }

    private double Look()
    {
        // After a collection, a worker thread of the game returns free memory to the system.
        Collect();
        Play(5);
        using var pause = new ManualResetEventSlim();
        pause.Wait(TimeSpan.FromSeconds(0.5));
        Collect();
        return MegabytesOf(Environment.ProcessId);
    }

    private static void Collect()
    {
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    // Sets up the client like the real program: worker threads decode pictures, and unused pictures are freed. The screen gets
    // the size of `surface`.
    private static void Prepare(TestClient client) =>
        (client.Stage.DecodesAhead, client.Stage.ScreenSize) = (true, new(1280, 720));

    private void Play(double seconds, Action? draw)
    {
        for (var left = seconds; left > 0; left -= FrameLength)
        {
            Mayor.Client.Host.Clock.Advance(TimeSpan.FromSeconds(FrameLength));
            Mayor.Client.Stage.RunFrame(draw);
        }
    }
}
