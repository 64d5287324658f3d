using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class ProvisionResourceInfoRow : Component
{
    [Wired] private readonly Image requirementIcon = null!;
    [Wired] private readonly Text requirementNameText = null!, availableAmountText = null!;
    [Wired] private readonly ProvisionUsageBar usage = null!;

    public void SetupView(IResourceInfo available, int required)
    {
        (requirementIcon.Sprite, requirementNameText.Text) = (available.Sprite, available.Name);
        (availableAmountText.Text, availableAmountText.Color) = (available.Amount.AsFormattedAmount(), available.TextColor);
        usage.Show(available.Amount, required);
    }
}
