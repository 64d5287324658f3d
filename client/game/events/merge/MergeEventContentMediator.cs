/*
 * Sets up the merge game if the event is active, and animates the progress towards the grand prize
 * when a chest has been collected and when its reward screen closes.
 */
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.RoyalPass;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Events.Theater.Progress;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>The window of a merge event.</summary>
public sealed class MergeEventContentMediator : ChestCollectingEventMediatorBase
{
    [Wired] private readonly MergeGameMediator mergeGameMediator = null!;
    [Wired] private readonly TheatreEventAnimator progressAnimator = null!;

    [Inject] private readonly IRoyalPassDataProvider royalPass = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        if (CurrencyEvent.IsEventActive())
            mergeGameMediator.Setup();
    }

    protected override void ChestOpenedAndCollected(ChestConfig? chestConfig, ChestRewardGroup chestGroup) => UpdateProgress();

    protected override void OnChestRewardScreenClosed()
    {
        base.OnChestRewardScreenClosed();
        UpdateProgress();
    }

    /// <summary>
    /// The merge game is passed as callbacks, so its state is read when the animator calls them,
    /// not now. The first is true while the merge game is not animating; the others lock and unlock
    /// it.
    /// </summary>
    private void UpdateProgress() => progressAnimator.AnimateProgress(
        royalPass.GetCurrentGrandPrizeProgress(),
        () => !mergeGameMediator.IsAnimating,
        () => mergeGameMediator.SetGameInteractable(false),
        () => mergeGameMediator.SetGameInteractable(true));
}
