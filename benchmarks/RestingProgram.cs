using System.Diagnostics;
using System.Text.Json;
using Tessary.App;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Platform.Injection;
using Tessary.Platform.Scenes;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// Measurements of the real program, in a window without a graphics card. The program shows the advanced city and has had no
/// input for more than a minute.
/// </summary>
/// <param name="ShareOfCore">The processor time that the program uses, as a share of one core.</param>
/// <param name="Megabytes">The memory that the program uses at the end of the measurement.</param>
/// <param name="PeakMegabytes">The peak of the memory use, which is reached shortly after the start.</param>
/// <param name="OpenWindows">How many of the game's windows covered the city. There should be none.</param>
internal sealed record RestingProgram(double ShareOfCore, double Megabytes, double PeakMegabytes, int OpenWindows)
{
    /// <summary>This first argument makes the benchmark program run the game. Window size and data folder follow.</summary>
    public const string Switch = "--resting-program";

    private const double SecondsToRest = 75, SecondsToMeasure = 30;

    /// <param name="size">The window's size, such as "1280x720".</param>
    public static RestingProgram Observe(string size)
    {
        var folder = Directory.CreateTempSubdirectory("tessary-").FullName;
        TimedStart.Prepare(folder, StartingWorld.Advanced);
        string[] command = ["-a", "-s", $"-screen 0 {size}x24", Environment.ProcessPath!, Switch, size, folder];
        using var display = Process.Start(new ProcessStartInfo("xvfb-run", command) { RedirectStandardOutput = true })!;
        var line = display.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The program did not last so long.");
        display.WaitForExit();
        Directory.Delete(folder, recursive: true);
        return JsonSerializer.Deserialize<RestingProgram>(line)!;
    }

    /// <summary>Runs the game from its own entry point, and quits it after the measurement.</summary>
    public static int Run(string size, string dataFolder)
    {
        Task.Factory.StartNew(Measure, TaskCreationOptions.LongRunning);
        string[] arguments = ["--software", "--size", size, "--data", dataFolder];
        return (int)typeof(AppOptions).Assembly.EntryPoint!.Invoke(null, [arguments])!;
    }

    private static void Measure()
    {
        Pause(SecondsToRest);
        var stage = Stage.Current;
        var windows = stage.Scenes.FindAll<InjectionContext>().First().Container.Resolve<IDialogModelDataProvider>();
        var open = windows.GetOpenDialogs().Count;
        var before = Environment.CpuUsage.TotalTime;
        var start = Stopwatch.GetTimestamp();
        Pause(SecondsToMeasure);
        var share = (Environment.CpuUsage.TotalTime - before) / Stopwatch.GetElapsedTime(start);
        Console.WriteLine(JsonSerializer.Serialize(new RestingProgram(
            share, RestingCity.MegabytesOf(Environment.ProcessId), RestingCity.MegabytesOf(Environment.ProcessId, "VmHWM"),
            Math.Max(open, windows.GetOpenDialogs().Count))));
        stage.RequestQuit();
    }

    private static void Pause(double seconds)
    {
        using var pause = new ManualResetEventSlim();
        pause.Wait(TimeSpan.FromSeconds(seconds));
    }
}
