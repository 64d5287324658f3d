/*
 * Shows a reward's icon with the amount below and the benefit text above. Only the upper text
 * takes the caller's colour.
 */
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Rewards.Views;

public sealed class AmountBenefitRewardView : Component
{
    [Wired] private readonly Text lowerText = null!, upperText = null!;
    [Wired] private readonly Image icon = null!;

    public void SetReward(IRewardInfo info, Color upperColor)
    {
        lowerText.Text = info.GetAmount().AsTimesAmount();
        upperText.Text = info.GetUpperText();
        upperText.Color = upperColor;
        icon.Sprite = info.GetIcon();
    }
}
