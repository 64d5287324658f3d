/*
 * Shows one reward in a template that offers alternative parts. SetReward fills the part that
 * matches the info's icon type and header type and hides its counterpart, so a view can be reused
 * for another reward. The tooltip and the chance are set by separate calls.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Rewards.Views;

/// <summary>One reward with its texts and its tooltip. See the template "Rewards/Reward".</summary>
public sealed class RewardView : Component
{
    [Wired] private readonly Text lowerText = null!, upperText = null!, upperTextBeforeArrow = null!, upperTextAfterArrow = null!;
    [Wired] private readonly Node upperTextGroup = null!, upperTextWithArrowGroup = null!;
    [Wired] private readonly Image icon = null!, smallIcon = null!, upperIcon = null!;
    /// <summary>
    /// The nullable parts are optional: a template can leave them out, and the calls on them then
    /// do nothing.
    /// </summary>
    [Wired] private readonly RewardTooltip? rewardTooltip;
    [Wired] private readonly Text? weightText;
    [Wired] private readonly Node? fellowshipBadge, boostArrow;

    public void SetReward(IRewardInfo info)
    {
        lowerText.Text = info.GetLowerText();
        fellowshipBadge?.SetActive(info.GetReceiverType() == RewardViewReceiverType.Fellowship);
        boostArrow?.SetActive(info.IsBoosted());

        // Exactly one of the two icons is active, and only that one gets the sprite.
        var isSmall = info.GetIconType() == RewardViewIconType.SmallResource;
        (isSmall ? smallIcon : icon).Sprite = info.GetIcon();
        smallIcon.Node.SetActive(isSmall);
        icon.Node.SetActive(!isSmall);

        // An arrow header shows two texts, before and after the arrow; any other header shows just
        // upperText.
        var hasArrow = info.GetHeaderType() == RewardViewHeaderType.Arrow;
        upperTextGroup.SetActive(!hasArrow);
        upperTextWithArrowGroup.SetActive(hasArrow);
        (hasArrow ? upperTextBeforeArrow : upperText).Text = info.GetUpperText();
        upperTextAfterArrow.Text = info.GetSecondUpperText() ?? "";
        upperIcon.Sprite = info.GetUpperIcon();
        // Without a sprite the node is hidden.
        upperIcon.Node.SetActive(upperIcon.Sprite is not null);
    }

    /// <summary>
    /// A reward without a tooltip reports an error and keeps the previous tooltip, whereas a null
    /// config in the overload below hides it.
    /// </summary>
    public void SetTooltip(IReward reward) => rewardTooltip?.SetReward(reward);

    public void SetTooltip(ITooltipConfig? config) => rewardTooltip?.SetTooltipConfig(config);

    public void SetRewardChance(int chanceInPercent) => weightText?.Text = chanceInPercent.AsPercentageAmount();
}
