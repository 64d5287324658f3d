/*
 * Draws the two kinds of item in the challenge overview: milestones on the progress bar and slots
 * that earn medals. For each milestone the overview creates a view, calls SetData to choose and
 * fill its tooltip, and then calls exactly one of the Show methods to set its state. A slot view
 * gets its whole content from one SetData call.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Events.Challenges;

/// <summary>
/// A milestone on the progress bar. Of the milestones not yet reached, only the next and the last show their reward.
/// </summary>
public sealed class ChallengeEventMilestoneView : Component
{
    private static readonly AnimatorKey MilestoneActive = "MilestoneActive", MilestoneInactive = "MilestoneInactive",
        MilestoneFinished = "MilestoneFinished";

    [Wired] private readonly Animator milestoneAnimator = null!;
    [Wired] private readonly Image rewardIcon = null!;
    [Wired] private readonly ChallengeEventMilestoneTooltip tooltip = null!;
    [Wired] private readonly Node smallRewardTooltipTarget = null!;

    public void SetData(ChallengeEventMilestone milestone, IRewardInfo info)
    {
        // Must agree with the tooltip mediators, because the building and portrait windows record
        // an error for other reward types. A type not listed here gets the item window.
        tooltip.Dialog = milestone.Reward switch
        {
            ReceiveBuildingReward => DialogConstants.ChallengeEventMilestoneBuildingTooltip,
            UnlockPortraitReward => DialogConstants.ChallengeEventMilestonePortraitTooltip,
            _ => DialogConstants.ChallengeEventMilestoneItemTooltip,
        };
        tooltip.SetParam(new ChallengeEventMilestoneTooltipParameter(milestone, info));
    }

    public void ShowMilestoneActive(IRewardInfo info)
    {
        rewardIcon.Sprite = info.GetIcon();
        milestoneAnimator.SetTrigger(MilestoneActive);
    }

    public void ShowMilestoneInactive() => ShowSmall(MilestoneInactive);

    public void ShowMilestoneFinished() => ShowSmall(MilestoneFinished);

    /// <summary>
    /// Both small states move the tooltip to the small reward's node. ShowMilestoneActive does not
    /// move it back, so a view that has once been small keeps that target.
    /// </summary>
    private void ShowSmall(AnimatorKey trigger)
    {
        milestoneAnimator.SetTrigger(trigger);
        tooltip.SetCustomTarget(smallRewardTooltipTarget);
    }
}

/// <summary>A product or spell that earns medals.</summary>
public sealed class ChallengeEventSlotView : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text medalCount = null!;
    [Wired] private readonly Node normalBanner = null!, criticalHitBanner = null!;
    [Wired] private readonly ChallengeEventSlotTooltip tooltip = null!;

    public void SetData(ChallengeEventSlot slot, Sprite? sprite, bool isCriticalHitProduction)
    {
        icon.Sprite = sprite;
        medalCount.Text = $"{slot.Medals}";
        // The flag shows one banner and hides the other, so a reused view never keeps the banner
        // of its earlier slot.
        normalBanner.SetActive(!isCriticalHitProduction);
        criticalHitBanner.SetActive(isCriticalHitProduction);
        tooltip.SetParam(slot);
    }
}
