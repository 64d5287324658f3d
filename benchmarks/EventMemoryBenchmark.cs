using Tessary.Client.Game.Events;

namespace Tessary.Benchmarks;

/// <summary>How much more memory there is after five events in a row than after the first.</summary>
internal sealed class EventMemoryBenchmark : IBenchmark
{
    private const int Events = 5;

    public void Run(Report report)
    {
        using var city = new RestingCity();
        double first = 0, last = 0;
        for (var number = 1; number <= Events; number++)
        {
            PlayNextEvent(city);
            last = city.Measure();
            first = number == 1 ? last : first;
        }

        report.Figure($"more after {Events} events than after one", last - first, $"MB than {first:0}", 20);
    }

    private static void PlayNextEvent(RestingCity city)
    {
        var events = city.Mayor.Get<ICurrencyEventDataProvider>();
        var before = events.GetActiveEvent()?.SubType;
        while (events.GetActiveEvent()?.SubType is not { } current || current == before)
        {
            city.Mayor.Client.Host.Skip(TimeSpan.FromHours(12));
            city.Mayor.AwaitAnswers();
            city.CloseWindows();
        }

        city.Mayor.AwaitEvent();
        city.Play(5);
    }
}
