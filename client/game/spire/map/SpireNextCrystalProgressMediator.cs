/*
 * Drives the bar that shows how far the next crystal is. The first ranking update sets the bar
 * directly; later ones animate it, at once if no dialog is open, or else after being marked as
 * pending. A pending update is released by the last dialog closing or, after a won encounter to
 * which the player can contribute, by the arrival of the flying orbs. Each release measures the
 * progress anew, so the newest data is shown.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Social.Rankings;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.Spire.Progress;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>The progress bar of the next crystal. After a won encounter, it changes when the flying orbs arrive.</summary>
public sealed class SpireNextCrystalProgressMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// The float literal matters: a division of two integers would give 0 for more than one
    /// encounter per crystal.
    /// </summary>
    private const float SharePerEncounter = 1f / SpireConstants.ENCOUNTERS_PER_CRYSTAL;

    [Wired] private readonly SpireNextCrystalProgressView view = null!;

    [Inject] private readonly ISpireMultiplayerDataProvider progress = null!;
    [Inject] private readonly IFellowshipProgressionDataProvider fellowship = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;

    private bool isInitialized, isUpdatePending, isEncounterWon;

    protected override void OnStart() => UpdateLock();

    [Inject]
    private void Initialize(
        OwnGuildChangedSignal guildChanged, SpireRankingUpdatedSignal rankingUpdated,
        DialogCloseAnimationCompleteSignal dialogClosed,
        FlyingBlimpAnimationCompletedSignal blimpArrived, DiplomacyWonSignal diplomacyWon, SpireBattleWonSignal battleWon)
    {
        Subscribe(guildChanged, UpdateLock);
        Subscribe(diplomacyWon, () => isEncounterWon = true);
        Subscribe(battleWon, () => isEncounterWon = true);
        Subscribe(rankingUpdated, OnRankingUpdated);
        Subscribe(dialogClosed, _ =>
        {
            // Points that the player has won fly to the bar. The bar waits for them.
            if (isUpdatePending && !dialogs.HasOpenDialogs && !(isEncounterWon && fellowship.CanContributeToSpireProgress))
                Animate();
        });
        Subscribe(blimpArrived, target =>
        {
            if (target == FlyingBlimpTargetEnum.SpireMiniProgressBar && isUpdatePending && isEncounterWon)
                Animate();
        });
    }

    private void UpdateLock() => view.ShowLock(!fellowship.CanContributeToSpireProgress);

    /// <summary>
    /// The first update has no earlier value to move from, so it skips the animation.
    /// </summary>
    private void OnRankingUpdated()
    {
        if (!isInitialized)
        {
            isInitialized = true;
            var (type, value) = Measure();
            view.SetProgress(type, value);
        }
        else if (dialogs.HasOpenDialogs)
        {
            isUpdatePending = true;
        }
        else
        {
            Animate();
        }
    }

    private void Animate()
    {
        // Cleared before animating, so that a dialog closing and orbs arriving afterwards do not
        // start the same update twice.
        isUpdatePending = false;
        var (type, value) = Measure();
        view.SetProgressAnimated(type, value);
    }

    /// <summary>
    /// Picks whose progress holds up the next crystal. With 4 encounters per crystal, a player at 6
    /// gets 6 % 4 * 0.25 = 0.5. Fellowship progress counts from the lower crystal progress of the
    /// two, so 2.75 against 2 gives 0.75, and it is capped at a full bar.
    /// </summary>
    private (SpireMiniProgressType Type, float Value) Measure() => progress.PlayerAndFellowshipHaveFinishedSpire()
        ? (SpireMiniProgressType.FellowshipProgress, 1)
        : progress.CanPlayerUnlockNextCrystal()
        ? (SpireMiniProgressType.PlayerProgress,
            progress.GetCurrentPlayerProgress() % SpireConstants.ENCOUNTERS_PER_CRYSTAL * SharePerEncounter)
        : (SpireMiniProgressType.FellowshipProgress,
            Math.Min(1, progress.GetFellowshipProgress() - progress.GetLeastCrystalProgressForPlayerOrFellowship()));
}
