/*
 * Fills the pictures, text, tooltip and background of one reward from an IResearchRewardInfo in a
 * single call, so the same view can be filled again for another reward.
 */
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Research.Tree;

public sealed class ResearchRewardView : Component
{
    [Wired] private readonly Image icon = null!, smallIcon = null!, background = null!;
    [Wired] private readonly Text text = null!;
    [Wired] private readonly Sprite regularBackground = null!, focusMarkerBackground = null!;
    [Wired] private readonly RewardTooltip tooltip = null!;

    public void SetRewardInfo(IResearchRewardInfo info)
    {
        icon.Sprite = info.GetIcon();
        smallIcon.Sprite = info.GetUpperIcon();
        // A reward without an upper icon hides this node, and a later reward that has one shows it
        // again.
        smallIcon.Node.SetActive(smallIcon.Sprite is not null);
        text.Text = info.GetHeaderType() == RewardViewHeaderType.Arrow ? "" : info.GetUpperText();
        tooltip.SetTooltipConfig(info.RewardTooltipConfig);
        background.Sprite = info.IsFocusMarker ? focusMarkerBackground : regularBackground;
    }
}
