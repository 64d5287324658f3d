/*
 * Shows the active season's name, remaining time and whether the pass is owned. UpdateUI reads all
 * of this anew in OnStart and after each seasonal event signal, and restarts the countdown that
 * drives the timer text.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.SeasonPass;

namespace Tessary.Client.Game.Quests.Panel;

/// <summary>A button that opens the season pass's quests. It is visible while a season is running.</summary>
public sealed class SeasonPassAccessPointViewMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button accessPointButton = null!;
    [Wired] private readonly Text eventTitleText = null!, timerText = null!;
    [Wired] private readonly Node seasonPassOwned = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private readonly CountDownTimer countDownTimer = new();

    protected override void OnStart()
    {
        accessPointButton.Clicked += () => openDialog.Execute(DialogConstants.SeasonPassQuestsOverview);
        UpdateUI();
    }

    protected override void OnDestroy()
    {
        // A running countdown would otherwise keep writing to the text of a destroyed object.
        countDownTimer.Stop();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(
        SeasonalEventStartedSignal started, SeasonalEventFinishedSignal finished, SeasonalEventsUpdatedSignal updated)
    {
        Subscribe(started, _ => UpdateUI());
        Subscribe(finished, _ => UpdateUI());
        Subscribe(updated, UpdateUI);
    }

    private void UpdateUI()
    {
        var season = seasonPass.GetActiveSeason();
        Node.SetActive(season is not null);
        // Stops before the null check, so that an old countdown neither continues after the season
        // is gone nor runs beside the new one.
        countDownTimer.Stop();
        if (season is null)
            return;
        eventTitleText.Text = season.Name;
        seasonPassOwned.SetActive(seasonPass.HasSeasonPass());
        // When the time runs out the button hides itself, without waiting for a signal. A later
        // UpdateUI with an active season shows it again.
        countDownTimer.Start(
            season.RemainingTime, seconds => timerText.Text = TimeFormatting.GetRunningTimeDisplay((int)seconds),
            () => Node.SetActive(false));
    }
}
