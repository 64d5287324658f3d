using Tessary.Client.Tests.Content;

namespace Tessary.Benchmarks;

/// <summary>
/// Measures the slowest frame while each window opens for the first time since the start, without a graphics card. Players notice
/// a pause if a frame takes more than 100 ms.
/// </summary>
internal sealed class FirstWindowBenchmark : IBenchmark
{
    private const int Shown = 10;

    public void Run(Report report)
    {
        using var city = new RestingCity();
        var client = city.Mayor.Client;
        SampleAttribute.Prepare(client);
        city.Play(5);
        List<(string Name, TimeSpan Frame)> windows = [];
        foreach (var name in EveryWindow.Names().Where(name => EveryWindow.BoardOf(name) is null))
        {
            windows.Add((name, city.SlowestFrame(() => EveryWindow.Open(client, name), seconds: 1)));
            city.CloseWindows();
        }

        foreach (var (name, frame) in windows.OrderByDescending(window => window.Frame).Take(Shown))
            report.Figure(name, Math.Round(frame.TotalMilliseconds), "ms");
        report.Figure(
            "windows that take over 100 ms", windows.Count(window => window.Frame.TotalMilliseconds > 100),
            $"of {windows.Count}");
    }
}
