/*
 * Counts down the remaining time of the active SPIRE event in a label. OnStart starts the timer
 * only if there is such an event; otherwise the label keeps its text.
 */
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>Shows how long the spire stays open.</summary>
public sealed class SpireTimerMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text label = null!;

    [Inject] private readonly ISeasonalEventsModelDataProvider events = null!;

    private readonly CountDownTimer timer = new();

    public void StopTimer() => timer.Stop();

    protected override void OnStart()
    {
        if (events.GetActiveSeasonalEventByType(SeasonalEventType.SPIRE) is { } running)
            timer.Start(running.RemainingTime, seconds => label.Text = TimeFormatting.GetRunningTimeDisplay(seconds));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The timer's callback writes to the label, so it must end with this object.
        StopTimer();
    }
}
