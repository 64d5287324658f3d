/*
 * Shows a resource's icon, name and available amount, and leaves the comparison with the demand to
 * the usage bar.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class ProvisionResourceInfoRow : Component
{
    [Wired] private readonly Image requirementIcon = null!;
    [Wired] private readonly Text requirementNameText = null!, availableAmountText = null!;
    [Wired] private readonly ProvisionUsageBar usage = null!;

    public void SetupView(IResourceInfo available, int required)
    {
        requirementIcon.Sprite = available.Sprite;
        requirementNameText.Text = available.Name;
        availableAmountText.Text = available.Amount.AsFormattedAmount();
        // The info decides this colour, while the bar chooses its own fill from the sign of the
        // amount.
        availableAmountText.Color = available.TextColor;
        usage.Show(available.Amount, required);
    }
}
