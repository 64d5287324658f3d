/*
 * Titles the tournament window and runs its countdown. Init reads the event once, shows the
 * remaining time in the banner and closes the window when the time is up; OnDestroy stops the
 * timer.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>The window of the current tournament. It closes when the tournament ends.</summary>
public sealed class TournamentWindowMediator : AbstractWindowMediator
{
    [Inject] private readonly ITournamentDataProvider tournamentDataProvider = null!;

    private readonly CountDownTimer countDownTimer = new();

    private ISeasonalEvent? currentTournamentEvent;

    public override void Init(OpenedDialogData dialogData)
    {
        base.Init(dialogData);
        currentTournamentEvent = tournamentDataProvider.GetCurrentTournamentEvent();
        SetWindowTitle(currentTournamentEvent?.Name ?? this._("FS_TOURN|Tournament"));
        // Without an event or time left, no timer starts, and so the countdown does not close the
        // window.
        if (currentTournamentEvent is { RemainingTime: > 0 and var seconds })
            countDownTimer.Start(
                seconds, remaining => SetBannerText(TimeFormatting.GetRunningTimeDisplay((int)remaining)), Close);
    }

    protected override void OnDestroy()
    {
        // A timer left running could call Close on a destroyed window.
        countDownTimer.Stop();
        base.OnDestroy();
    }
}
