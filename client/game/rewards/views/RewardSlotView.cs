using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Rewards.Views;

/// <summary>A small picture of a reward, with its amount and a tooltip. See the template "Widgets/RewardSlot".</summary>
public sealed class RewardSlotView : Component
{
    [Wired] private readonly Image rewardImage = null!;
    [Wired] private readonly Text rewardText = null!;
    [Wired] private readonly RewardTooltip tooltip = null!;

    public void SetReward(IRewardInfo info)
    {
        rewardText.Text = $"{info.GetAmount()}";
        rewardImage.Sprite = info.GetUpperIcon() ?? info.GetIcon();
        tooltip.SetTooltipConfig(info.RewardTooltipConfig);
    }
}
