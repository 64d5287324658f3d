/*
 * Fills the challenge overview: one mediator sets the window title, the other the content. SetupUI
 * needs the config of the running challenge; without it, it records an error and sets up nothing.
 * With it, it animates the progress bar, starts the routine that places the milestones along the
 * bar, and fills the slot views, whose number is fixed by the wired lists.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Events.Challenges;

public sealed class ChallengeEventOverviewWindowMediator : AbstractWindowMediator
{
    [Inject] private readonly IChallengeEventDataProvider challenge = null!;

    protected override void SetupDialog()
    {
        base.SetupDialog();
        // Without a running challenge the title stays as the base class left it.
        if (challenge.GetActiveEvent() is { } active)
            SetWindowTitle(active.Name);
    }
}

/// <summary>Shows the player's progress towards the milestones, and the products and spells that earn medals.</summary>
public sealed class ChallengeEventOverviewMediator : AbstractContent
{
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly Node rewardPanel = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly float progressBarValueChangeDuration = 2;
    [Wired] private readonly Text produceSlotsHeadline = null!, spendSlotsHeadline = null!;
    /// <summary>
    /// The number of wired views limits how many slots of each kind the config may have; surplus
    /// views are hidden.
    /// </summary>
    [Wired] private readonly List<ChallengeEventSlotView> produceSlots = [], spendSlots = [];

    [Inject] private readonly IChallengeEventDataProvider challenge = null!;
    [Inject] private readonly IChallengeEventRewardInfoFactory rewardInfos = null!;

    protected override void SetupUI()
    {
        if (challenge.GetActiveEventConfig() is not { } config)
        {
            ErrorTracking.RecordException(
                "ChallengeEventNotRunning", "Trying to open ChallengeEventOverview without active event.");
            return;
        }

        // An earlier tween could go on changing the value, so it is stopped before the bar returns
        // to zero and fills up again.
        progressBar.KillTweens();
        progressBar.Value = 0;
        // The milestone views are placed relative to the same last milestone, so the fill and the
        // views share one scale. The 1 stands in when there are no milestones.
        progressBar.MaxValue = challenge.GetLastMilestone()?.EffortNeeded ?? 1;
        progressBar.TweenValue(challenge.GetCurrentMedalAmount(), progressBarValueChangeDuration);
        StartRoutine(SetupMilestoneRewards(config));
        SetupSlots(config);
    }

    [Inject]
    private void Listen(SeasonalEventFinishedSignal finished) =>
        this.CloseWithEvent(finished, SeasonalEventType.CHALLENGE_EVENT);

    private static bool HasRoomFor(int slots, List<ChallengeEventSlotView> views, string error)
    {
        if (views.Count >= slots)
            return true;
        ErrorTracking.RecordException(error, $"ViewCount: {views.Count} ConfigCount: {slots}");
        return false;
    }

    // Waits for one frame, because the progress bar gets its final width only in the next layout.
    private IEnumerator SetupMilestoneRewards(ChallengeEventConfig config)
    {
        foreach (var old in rewardPanel.Children.ToArray())
            old.Destroy();
        yield return null;
        var medals = challenge.GetCurrentMedalAmount();
        var last = config.Milestones.LastOrDefault();
        // Tells whether the milestone shown before is finished, which makes the current one the
        // next goal; it starts true for the first. With 150 medals and milestones at 100, 300, 600
        // and 800, the first is finished, 300 is active as the next, 600 is inactive, and 800 is
        // active as the last.
        var isNext = true;
        foreach (var milestone in config.Milestones)
        {
            if (milestone.Reward is null || rewardInfos.ConvertToRewardInfo(milestone.Reward) is not { } info)
                continue;
            var view = Container.Instantiate<ChallengeEventMilestoneView>(rewardTemplate, rewardPanel);
            // The cast avoids integer division, which would put milestones short of the last at 0.
            // An effort of 150 out of 600 on a bar 800 wide gives x = 200.
            view.Node.AnchoredPosition = new Vector2(
                (float)milestone.EffortNeeded / last!.EffortNeeded * progressBar.Node.Size.X, 0);
            view.SetData(milestone, info);
            var isFinished = medals >= milestone.EffortNeeded;
            if (isFinished)
                view.ShowMilestoneFinished();
            else if (isNext || milestone == last)
                view.ShowMilestoneActive(info);
            else
                view.ShowMilestoneInactive();
            isNext = isFinished;
        }
    }

    private void SetupSlots(ChallengeEventConfig config)
    {
        var produce = config.Slots.Where(slot => slot.TypeId == ChallengeEventSlotTypeId.Produce).ToList();
        var spend = config.Slots.Where(slot => slot.TypeId == ChallengeEventSlotTypeId.Spend).ToList();
        // Both counts are checked before anything is set, so a shortage of views for one kind
        // leaves both groups and their headlines untouched.
        if (!HasRoomFor(produce.Count, produceSlots, "ProduceSlotCountInViewMustMatchConfigCount")
            || !HasRoomFor(spend.Count, spendSlots, "SpendSlotCountInViewMustMatchConfigCount"))
            return;
        produceSlotsHeadline.Text = challenge.GetProduceConfigType()?.Title ?? "";
        spendSlotsHeadline.Text = challenge.GetSpendConfigType()?.Title ?? "";
        SetSlotViews(produceSlots, produce);
        SetSlotViews(spendSlots, spend);
    }

    private void SetSlotViews(List<ChallengeEventSlotView> views, List<ChallengeEventSlot> slots)
    {
        foreach (var (index, view) in views.Index())
        {
            view.Node.SetActive(index < slots.Count);
            if (index < slots.Count)
                view.SetData(slots[index], challenge.GetSlotIcon(slots[index]), isCriticalHitProduction: false);
        }
    }
}
