/*
 * Shows one row of a compact list, with icon, icon text and amount, filled by a single SetReward
 * call from CompactResourceInfoListMediator.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Rewards.Views;

public sealed class CompactRewardRowView : Component
{
    [Wired] private readonly Image rewardIcon = null!, background = null!;
    [Wired] private readonly Text rewardIconText = null!, amount = null!;

    public void SetReward(IResourceInfo info, bool showBackground)
    {
        rewardIcon.Sprite = info.Sprite;
        rewardIconText.Text = info.SpriteText ?? "";
        amount.Text = info.Amount.AsAmountTimes();
        // A default colour means that none was given, so both texts keep the colours of the
        // template.
        if (info.SpriteTextColor != default)
            rewardIconText.Color = amount.Color = info.SpriteTextColor;
        background.Enabled = showBackground;
    }
}
