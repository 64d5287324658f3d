using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>A window of the season. It closes when the season ends.</summary>
public abstract class AbstractSeasonPassEventContent : AbstractContent
{
    [field: Inject]
    protected ISeasonPassDataProvider SeasonPass { get; private set; } = null!;

    protected override void SetupUI() => OnUpdateEvent();

    protected abstract void OnSeasonPassUpdated(ISeasonalEvent activeSeason);

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal updated, SeasonalEventFinishedSignal finished)
    {
        Subscribe(updated, OnUpdateEvent);
        Subscribe(finished, _ => OnUpdateEvent());
    }

    private void OnUpdateEvent()
    {
        // An event may be updated before the window is set up.
        if (ParentMediator is null)
            return;
        if (SeasonPass.GetActiveSeason() is { } season)
            OnSeasonPassUpdated(season);
        else
            Close();
    }
}
