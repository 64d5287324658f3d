using Tessary.Client.Tests.Content;

namespace Tessary.Benchmarks;

/// <summary>
/// Measures the memory of the advanced city without a graphics card. The real program is measured after a minute without input,
/// and at its peak. In a second session, every window is opened and closed ten times. The first time adds memory, because
/// pictures are kept to be shown again; the other nine should add hardly any. Needs xvfb-run.
/// </summary>
internal sealed class WindowMemoryBenchmark : IBenchmark
{
    private const int Rounds = 10;

    public void Run(Report report)
    {
        var program = Task.Run(() => RestingProgram.Observe("1280x720"));
        using var city = new RestingCity();
        SampleAttribute.Prepare(city.Mayor.Client);
        var untouched = city.Measure();
        OpenEveryWindow(city);
        var before = city.Measure();
        report.Figure("more after every window was open", before - untouched, $"MB than {untouched:0}", 60);
        for (var round = 1; round < Rounds; round++)
            OpenEveryWindow(city);
        report.Figure($"more after {Rounds} times than after the first", city.Measure() - before, "MB", 10);
        report.Figure("the real program at rest", program.Result.Megabytes, "MB", 570);
        report.Figure("the same at its highest", program.Result.PeakMegabytes, "MB", 650);
    }

    private static void OpenEveryWindow(RestingCity city)
    {
        var client = city.Mayor.Client;
        foreach (var name in EveryWindow.Names().Where(name => EveryWindow.BoardOf(name) is null))
        {
            EveryWindow.Open(client, name);
            city.PlayWithoutDrawing(0.4);
            city.Play(0.4);
            city.CloseWindows();
        }
    }
}
