using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Research.Tree;

/// <summary>A small picture that says what a technology is good for.</summary>
public sealed class TechTreeFocusMarkerView : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly RewardTooltip tooltip = null!;

    /// <summary>Hides the marker if <paramref name="info"/> is null.</summary>
    public void SetFocusMarker(IResearchRewardInfo? info)
    {
        Node.SetActive(info is not null);
        if (info is null)
            return;
        icon.Sprite = info.GetIcon();
        tooltip.SetTooltipConfig(info.RewardTooltipConfig);
    }
}
