using System.Diagnostics;
using System.Text.Json;
using Tessary.App;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Platform.Injection;
using Tessary.Platform.Scenes;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// The real program in a window, without a graphics card, that shows the advanced city and nothing over it, after a minute in
/// which nobody has touched it.
/// </summary>
/// <param name="ShareOfCore">What it takes of one.</param>
/// <param name="Megabytes">With all that it has in memory.</param>
/// <param name="MostMegabytes">The same at its highest, shortly after the start.</param>
/// <param name="Windows">How many are open over the city after all.</param>
internal sealed record RestingProgram(double ShareOfCore, double Megabytes, double MostMegabytes, int Windows)
{
    /// <summary>The first argument of such a process; the window's size and the data folder follow.</summary>
    public const string Switch = "--resting-program";

    private const double SecondsToRest = 75, SecondsToMeasure = 30;

    /// <param name="size">Of the window, such as "1280x720".</param>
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

    /// <summary>Runs the program's own entry point, and ends it after looking at it.</summary>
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
            share, RestingCity.Resident(Environment.ProcessId), RestingCity.Resident(Environment.ProcessId, "VmHWM"),
            Math.Max(open, windows.GetOpenDialogs().Count))));
        stage.RequestQuit();
    }

    private static void Pause(double seconds)
    {
        using var pause = new ManualResetEventSlim();
        pause.Wait(TimeSpan.FromSeconds(seconds));
    }
}
