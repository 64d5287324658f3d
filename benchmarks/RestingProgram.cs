using System.Diagnostics;

namespace Tessary.Benchmarks;

/// <summary>
/// The real program in a window, without a graphics card, after a minute in which nobody has touched it. Needs xvfb-run.
/// </summary>
internal static class RestingProgram
{
    /// <param name="folder">Of a player whose city exists already.</param>
    /// <param name="size">Of the window, such as "1280x720".</param>
    /// <param name="observe">Is given the number of its process.</param>
    public static double Observe(string folder, string size, Func<int, double> observe)
    {
        string[] command = [Path.Combine(AppContext.BaseDirectory, "Tessary"), "--software", "--size", size, "--data", folder];
        using var display = Process.Start("xvfb-run", ["-a", "-s", $"-screen 0 {size}x24", .. command]);
        Pause(75);
        using var program = Process.GetProcessesByName("Tessary")
            .First(each => File.ReadAllText($"/proc/{each.Id}/cmdline").Contains(folder));
        var seen = observe(program.Id);
        program.Kill();
        display.WaitForExit();
        return seen;
    }

    public static void Pause(double seconds)
    {
        using var pause = new ManualResetEventSlim();
        pause.Wait(TimeSpan.FromSeconds(seconds));
    }
}
