/*
 * Shows one reward as a tooltip row: Setup fills name, icon and amount from an IRewardInfo, and
 * SetBackgroundActive lets the owner of the rows alternate their backgrounds.
 */
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Rewards.Tooltips;

public sealed class TooltipRewardInfoRowView : Component
{
    [Wired] private readonly Text nameText = null!, amountText = null!;
    [Wired] private readonly Image icon = null!, background = null!;

    public void Setup(IRewardInfo info)
    {
        nameText.Text = info.GetLowerText();
        icon.Sprite = info.GetIcon();
        amountText.Text = info.GetAmount().AsTimesFormattedAmount();
    }

    public void SetBackgroundActive(bool active) => background.Node.SetActive(active);
}
