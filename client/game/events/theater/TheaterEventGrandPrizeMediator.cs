/*
 * Fills a row of slots with grand prizes and marks each as collected, active or locked. InitView
 * has to run first, because it creates the views; UpdateView then finds the first visible prize
 * from the index of the next one and fills the slots from there. After a win,
 * PlayGrandPrizeProgressionAnimation only sets a trigger, and the start and end callbacks redraw
 * the row, first in its old position and then in the new one.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards.Infos;
using static Tessary.Client.Game.Events.Theater.TheaterEventGrandPrizeView;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>Shows some of the event's grand prizes, including the next one that the player can win.</summary>
public sealed class TheaterEventGrandPrizeMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// GetFirstVisibleIndex assumes this many slots, while the row has one slot for each entry in
    /// grandPrizeAnchors. With fewer anchors, the next prize could fall outside the row.
    /// </summary>
    private const int SHOWN_GRAND_PRIZE_COUNT = 3;

    private static readonly AnimatorKey GrandPrizeProgressionTrigger = "GrandPrizeProgressionTrigger";

    [Wired] private readonly Template viewTemplate = null!;
    [Wired] private readonly Node nextGrandPrizeContainer = null!;
    [Wired] private readonly Text grandPrizeText = null!, allGrandPrizesCollectedText = null!;
    [Wired] private readonly Node[] grandPrizeAnchors = [];
    [Wired] private readonly bool isNextGrandPrizeFirstInView;
    [Wired] private readonly Animator? grandPrizeProgressionAnimator;
    [Wired] private readonly Node? nextGrandPrizeAnimationAnchor;

    [Inject] private readonly ICurrencyEventGrandPrizeDataProvider grandPrizes = null!;
    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly OpenGrandPrizeTeaserCommand openTeaser = null!;

    /// <summary>
    /// In the order of the anchors. Empty until InitView has run, and UpdateView fills no slots
    /// until then.
    /// </summary>
    private TheaterEventGrandPrizeView[] views = [];

    public void InitView()
    {
        views = [.. grandPrizeAnchors.Select(anchor => Container.Instantiate<TheaterEventGrandPrizeView>(viewTemplate, anchor))];
        nextGrandPrizeAnimationAnchor?.SetActive(false);
    }

    /// <param name="visiblePrizeIndexOffset">
    /// Usually 0. Use -1 to show the prizes that were visible before the player's last win. Ignored if
    /// <c>isNextGrandPrizeFirstInView</c> is set.
    /// </param>
    public void UpdateView(int visiblePrizeIndexOffset)
    {
        var next = grandPrizes.GetNextGrandPrizeIndex();
        var prizes = grandPrizes.GetRelevantGrandPrizeChests();
        // Leaves the row as it was, and also keeps the modulo below from dividing by zero.
        if (prizes.Count == 0)
        {
            ErrorTracking.Log("No grand prizes found for grandprizeview");
            return;
        }

        var isIterable = grandPrizes.IsInIterableGrandPrizeStage();
        var wraps = isIterable && isNextGrandPrizeFirstInView;
        // Picks the prize for the first slot. Without a next prize, the index lies past the end,
        // which hides all slots. Otherwise the row starts at the next prize, wrapped around in the
        // iterable stage, or at the window around it: with 5 prizes and next 3, offset 0 starts at
        // 1 and shows 1, 2 and 3, while offset -1 starts at 0 and shows 0, 1 and 2.
        var index = next is not { } upcoming ? prizes.Count
            : wraps ? upcoming % prizes.Count
            : isNextGrandPrizeFirstInView ? upcoming
            : GetFirstVisibleIndex(visiblePrizeIndexOffset + upcoming, prizes.Count);
        foreach (var view in views)
        {
            var isShown = next is not null && index < prizes.Count;
            view.Node.SetActive(isShown);
            if (isShown)
                UpdateGrandPrizeSlot(view, StateOf(index, next), prizes[index]);
            // When wrapping, the first prize follows the last one: with 3 prizes and a start at 2,
            // the slots show 2, 0 and 1.
            index = wraps ? (index + 1) % prizes.Count : index + 1;
        }

        allGrandPrizesCollectedText.Node.SetActive(next is null);
        grandPrizeText.Node.SetActive(next is not null);
        // The comparison is false if next is null. Outside the iterable stage, the container is
        // therefore hidden both when no prize is left and when the last one is next.
        nextGrandPrizeContainer.SetActive(isIterable || next < prizes.Count - 1);
    }

    /// <summary>Starts the animation that slides the next grand prize into place.</summary>
    /// <returns>Whether the animation has started.</returns>
    public bool PlayGrandPrizeProgressionAnimation()
    {
        if (grandPrizeProgressionAnimator is null || grandPrizes.HaveAllGrandPrizesBeenCollected()
            || grandPrizes.GetCollectedGrandPrizeCount() < SHOWN_GRAND_PRIZE_COUNT
            || grandPrizes.GetNextGrandPrizeIndex() is not { } next)
        {
            return false;
        }

        var count = grandPrizes.GetRelevantGrandPrizeChests().Count;
        // The row slides only if its first prize changes. With 5 prizes, going from next 2 to next
        // 3 moves the start from 0 to 1; with 3 prizes, the start stays at 0. On false,
        // TheaterEventGrandPrizeContainerMediator redraws the row without an animation.
        if (!isNextGrandPrizeFirstInView && GetFirstVisibleIndex(next, count) == GetFirstVisibleIndex(next - 1, count))
            return false;
        grandPrizeProgressionAnimator.SetTrigger(GrandPrizeProgressionTrigger);
        return true;
    }

    [Callable]
    public void OpenGrandPrizeTeaserWindow() => openTeaser.Execute();

    [Callable]
    public void OnGrandPrizeProgressionAnimationStart()
    {
        nextGrandPrizeAnimationAnchor?.SetActive(true);
        // The offset moves the row back but doesn't change the states, so the prize just won
        // already counts as collected while the row slides.
        UpdateView(-1);
    }

    [Callable]
    public void OnGrandPrizeProgressionAnimationEnd()
    {
        UpdateView(0);
        nextGrandPrizeAnimationAnchor?.SetActive(false);
    }

    // Returns the index of the first visible prize. Usually the last two won prizes and the next prize are visible.
    private static int GetFirstVisibleIndex(int next, int count) =>
        Math.Clamp(next - 2, 0, Math.Max(0, count - SHOWN_GRAND_PRIZE_COUNT));

    /// <summary>
    /// Comparisons with a null next are false, so without a next prize the result is LOCKED unless
    /// all prizes have been collected.
    /// </summary>
    private ViewState StateOf(int index, int? next) =>
        grandPrizes.HaveAllGrandPrizesBeenCollected() || index < next ? ViewState.COLLECTED
        : index == next ? ViewState.ACTIVE
        : ViewState.LOCKED;

    private void UpdateGrandPrizeSlot(TheaterEventGrandPrizeView view, ViewState state, ChestConfig prize)
    {
        // Has to come before UpdateUI, which overwrites the previous state that HandleState
        // compares with.
        view.HandleState(state);
        var reward = grandPrizes.GetGrandPrizeRewardFromChest(prize);
        var info = rewardInfos.ConvertToRewardInfo(reward);
        view.UpdateUI(info?.GetIcon(), grandPrizes.GetGrandPrizePaybackCost(prize), state);
        // A prize with a teaser gets no tooltip, and a click on it opens the teaser window
        // instead.
        var hasTeaser = grandPrizes.ShouldShowGrandPrizeTeaser(prize);
        view.UpdateRewardTooltip(hasTeaser ? null : reward);
        view.UpdateAmount(info);
        view.UpdateDialog(hasTeaser ? DialogConstants.EventGrandPrizeTeaser : null);
    }
}
