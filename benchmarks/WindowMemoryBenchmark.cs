using System.Diagnostics;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Tests.Content;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// The memory of the advanced city without a graphics card: of the real program after a minute, and how much more there is after
/// every window has been opened and closed ten times. Needs xvfb-run.
/// </summary>
internal sealed class WindowMemoryBenchmark : IBenchmark
{
    private const int Rounds = 10;

    public void Run(Report report)
    {
        report.Figure("the real program at rest", MeasureProgram(), "MB", 450);
        using var city = new RestingCity();
        SampleAttribute.Prepare(city.Mayor.Client);
        var before = city.Measure();
        for (var round = 0; round < Rounds; round++)
            OpenEveryWindow(city);
        report.Figure($"more after every window was open {Rounds} times", city.Measure() - before, $"MB than {before:0}", 50);
    }

    /// <summary>Starts it as a player would, in a folder whose city exists already.</summary>
    private static double MeasureProgram()
    {
        var folder = Directory.CreateTempSubdirectory("tessary-");
        TimedStart.Prepare(folder.FullName, StartingWorld.Advanced);
        string[] command = [Path.Combine(AppContext.BaseDirectory, "Tessary.App"), "--software", "--size", "1280x720", "--data", folder.FullName];
        using var display = Process.Start("xvfb-run", ["-a", "-s", "-screen 0 1280x720x24", .. command]);
        using var pause = new ManualResetEventSlim();
        pause.Wait(TimeSpan.FromSeconds(75));
        using var program = Process.GetProcessesByName("Tessary.App")
            .First(each => File.ReadAllText($"/proc/{each.Id}/cmdline").Contains(folder.FullName));
        var resident = RestingCity.Resident(program.Id);
        program.Kill();
        display.WaitForExit();
        folder.Delete(recursive: true);
        return resident;
    }

    private static void OpenEveryWindow(RestingCity city)
    {
        var client = city.Mayor.Client;
        foreach (var name in PlainWindows.Shipped.Keys)
        {
            var dialog = DialogConstants.GetDialogByName(name)!;
            var parameter = dialog.GetType().GenericTypeArguments is [var type] ? SampleAttribute.Make(type, name, client) : null;
            SampleAttribute.Prepare(client, name);
            client.Get<OpenDialogCommand>().Execute(new DialogData(dialog, parameter), null);
            city.Play(0.6);
            city.CloseWindows();
        }
    }
}
