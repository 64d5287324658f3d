using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Engine.Ui.Dialogs;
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
            report.Figure($"after event {number}", last, "MB");
        }

        report.Figure("more after the last than after the first", last - first, "MB", 15);
    }

    private static void PlayNextEvent(RestingCity city)
    {
        var mayor = city.Mayor;
        var events = mayor.Get<ICurrencyEventDataProvider>();
        var before = events.GetActiveEvent()?.SubType;
        while (events.GetActiveEvent()?.SubType is not { } current || current == before)
        {
            mayor.Client.Host.Skip(TimeSpan.FromHours(12));
            city.Play(1);

            // The pictures of a new event come with a visit to the loading screen.
            if (mayor.Player.Window?.Dialog == DialogConstants.DownloadNeededPopup)
            {
                mayor.Player.Click("ok");
                mayor.Player.Until(() => mayor.Player.Window?.Dialog != DialogConstants.DownloadNeededPopup);
                mayor.Player.Reach(GameStateId.City);
            }

            city.CloseWindows();
        }

        mayor.AwaitEvent();
        var windows = mayor.Get<ICurrencyEventAssetProvider>().GetEventAssetMapping();
        foreach (var window in new[] { windows.EventMain, windows.EventCurrencyShop }.OfType<Dialog>())
        {
            mayor.Get<OpenDialogCommand>().Execute(window);
            city.Play(5);
            city.CloseWindows();
        }
    }
}
