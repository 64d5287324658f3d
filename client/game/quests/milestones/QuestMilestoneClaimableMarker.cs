using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>
/// The flag at the first milestone whose reward the player has not collected. It has a button to collect the reward.
/// </summary>
public sealed class QuestMilestoneClaimableMarker : QuestMilestoneBarElement
{
    [Wired] private readonly RewardView rewardView = null!;
    [Wired] private readonly ButtonComponent claimButton = null!;
    [Wired] private readonly Node leftFlag = null!, rightFlag = null!, leftFlagContainer = null!, rightFlagContainer = null!;
    [Wired] private readonly Node flagContent = null!;
    [Wired] private readonly Text infoText = null!;
    [Wired] private readonly BlockingSpinner loadingBlocker = null!;

    public void Setup(IReward? reward, IRewardInfo rewardInfo, Action callback, int progress, float normalizedProgress)
    {
        rewardView.SetReward(rewardInfo);
        if (reward is not null)
            rewardView.SetTooltip(reward);
        SetFlag(progress, normalizedProgress);
        claimButton.OverwriteOnClickListener(callback);
        claimButton.AddOnClickListener(ShowBlocker);
        claimButton.SetButtonActive(true);
    }

    private void SetFlag(int progress, float normalizedProgress)
    {
        var isLeft = normalizedProgress > 0.5f;
        infoText.Text = this._("You finished %s quests!", progress);
        flagContent.SetParent(isLeft ? leftFlagContainer : rightFlagContainer);
        flagContent.OffsetMin = flagContent.OffsetMin with { X = 0 };
        flagContent.OffsetMax = flagContent.OffsetMax with { X = 0 };
        leftFlag.SetActive(isLeft);
        rightFlag.SetActive(!isLeft);
    }

    // Blocks the button until the server answers. After the answer, the bar is rebuilt with a new button.
    private void ShowBlocker()
    {
        claimButton.SetButtonActive(false);
        loadingBlocker.Show();
    }
}
