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
        var memory = new double[Events];
        for (var number = 0; number < Events; number++)
        {
            PlayNextEvent(city);
            memory[number] = city.Measure();
            report.Figure($"after event {number + 1}", memory[number], "MB");
        }

        // Takes the lower of the last two figures, because only a leak raises both. A single figure can be higher by chance: the
        // interface's sprite sheet is in memory for a while after a counter on the screen has changed and was drawn anew.
        report.Figure("more after the last two than after the first", memory[^2..].Min() - memory[0], "MB", 15);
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

            // This window leads to the loading screen, which downloads the new event's pictures.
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
