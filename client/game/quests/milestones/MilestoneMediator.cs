/*
 * Fills a dialog window from the quest passed to it: UpdateUIWithData sets the title, the progress
 * condition and the reward slots. A missing condition or a surplus of rewards is reported as an
 * error, and the rest is still shown. The button takes its target from the data provider at the
 * time of the click, not from the quest in the window.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Quests.Panel;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>Shows the milestone quest with its progress and rewards, and a button that opens the current story quest.</summary>
public sealed class MilestoneMediator : AbstractContent<IQuest>
{
    /// <summary>
    /// The id given to GetRequirementById. The HUD button uses the quest's first requirement
    /// instead.
    /// </summary>
    private const int PROGRESS_CONDITION_INDEX = 1;

    [Wired] private readonly Text title = null!;
    [Wired] private readonly List<RewardSlotView> rewardSlots = null!;
    [Wired] private readonly QuestDetailProgressView condition = null!;

    [Inject] private readonly IBasicRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IMilestoneDataProvider milestones = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    [Callable]
    public void OnGoToQuest()
    {
        // GetNextSubQuest has already reported the missing story quest, so the window just stays
        // open.
        if (milestones.GetNextSubQuest() is not { } quest)
            return;

        // Opens the next window before this one closes, because otherwise a queued window would open first.
        openDialog.Execute(DialogConstants.QuestPopup, quest);
        Close();
    }

    protected override void UpdateUIWithData(IQuest data)
    {
        title.Text = data.Title ?? "";
        ShowProgress(data);
        ShowRewards(rewardInfos.ConvertToRewardInfos(data.GetRewards()));
    }

    private void ShowProgress(IQuest quest)
    {
        if (quest.GetRequirementById(PROGRESS_CONDITION_INDEX) is { } progress)
        {
            condition.SetCondition(new QuestProgressViewInfo(
                progress.CurrentProgress, progress.MaxProgress, Description: progress.Description, Hint: progress.Hint));
        }
        else
        {
            ErrorTracking.RecordException("NoConditionForMilestone", "There was no condition defined for the milestone");
        }
    }

    private void ShowRewards(IRewardInfo[] infos)
    {
        foreach (var (index, slot) in rewardSlots.Index())
        {
            // Slots beyond the rewards are hidden: with 2 rewards and 4 slots, the slots at index
            // 2 and 3 become inactive.
            slot.Node.SetActive(index < infos.Length);
            if (index < infos.Length)
                slot.SetReward(infos[index]);
        }

        // The loop ends at the last slot, so with 5 rewards and 4 slots the fifth reward is not
        // shown, and the surplus is only reported.
        if (infos.Length > rewardSlots.Count)
        {
            ErrorTracking.RecordException(
                "TooManyMilestoneRewards",
                $"Milestone window can only handle up to {rewardSlots.Count} rewards but {infos.Length} were provided");
        }
    }
}
