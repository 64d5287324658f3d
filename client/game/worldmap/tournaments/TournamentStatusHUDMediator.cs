/*
 * Feeds the tournament display outside the windows and opens the results window on a click.
 * UpdateUI draws at once; later changes of points only set isUIUpdatePending, and
 * OnAllDialogClosed draws them when no dialog is open. UpdateProgress does the drawing for both
 * and compares the total with the last one drawn to decide whether to animate.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Shows how close the fellowship is to its next chest. New points appear after all windows have closed.</summary>
public sealed class TournamentStatusHUDMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly TournamentStatusHUDView tournamentStatusHUDView = null!;

    [Inject] private readonly ITournamentDataProvider tournamentDataProvider = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSpriteResolver = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;
    [Inject] private readonly OpenDialogCommand openDialogCommand = null!;

    private int currentTotalPointAmount;
    /// <summary>
    /// isInitialProgressSet makes the first drawing a jump, as there is no earlier value to animate
    /// from.
    /// </summary>
    private bool isUIUpdatePending, isInitialProgressSet;

    public void UpdateUI()
    {
        UpdateProgress();
        if (tournamentDataProvider.GoodType() is { } good)
            tournamentStatusHUDView.SetRelicImage(resourceSpriteResolver.GetRelicSprite(good));
    }

    [Inject]
    private void Initialize(TournamentPointsUpdatedSignal pointsUpdated, AllDialogClosedSignal allDialogClosed)
    {
        tournamentStatusHUDView.SetClickAction(() => openDialogCommand.Execute(
            DialogConstants.TournamentEncounterWindow, contentToShow: DialogConstants.TournamentResultOverviewContent));
        Subscribe(allDialogClosed, OnAllDialogClosed);
        Subscribe(pointsUpdated, () =>
        {
            // Several signals during one open dialog end in a single animation to the latest
            // points.
            isUIUpdatePending = true;
            if (!dialogs.HasOpenDialogs)
                OnAllDialogClosed();
        });
    }

    private void OnAllDialogClosed()
    {
        // Once the tournament has ended, there is no next chest, and so no progress to show.
        if (!isUIUpdatePending || !tournamentDataProvider.IsRunning())
            return;
        UpdateProgress();
        isUIUpdatePending = false;
    }

    private void UpdateProgress()
    {
        var total = tournamentDataProvider.GetTournamentPoints();
        if (tournamentDataProvider.HasCompletedNormalCheckpoints())
            tournamentStatusHUDView.SetBonusUIActive();
        var isCompleted = tournamentDataProvider.HasCompletedAllCheckpoints();
        if (isCompleted)
            tournamentStatusHUDView.SetCompletedText(total);
        var value = tournamentDataProvider.GetCurrentPointsForCheckpoint();
        var max = tournamentDataProvider.GetNeededPointsToNextCheckpoint();
        // Forces a full bar and avoids a range of zero: a max of 0 becomes 1 of 1.
        if (isCompleted)
            value = max = Math.Max(1, max);
        // A completed tournament jumps to the full bar. An unchanged total falls through both
        // branches, so the chest does not flip for nothing.
        if (isCompleted || !isInitialProgressSet)
        {
            tournamentStatusHUDView.SetProgress(value, max);
            isInitialProgressSet = true;
        }
        else if (total != currentTotalPointAmount)
        {
            tournamentStatusHUDView.AnimateProgress(value, max);
        }

        currentTotalPointAmount = total;
    }
}
