/*
 * Displays one donation option as a dropdown row with icon, name and formatted cost.
 */
using Tessary.Client.Engine.Ui.Pickers;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public sealed class CauldronResourceDonationDropdownListItemView : DropdownItemView<ResourceDonationDropdownViewOption>
{
    [Wired] private readonly Image resourceIcon = null!;
    [Wired] private readonly Text resourceNameText = null!, amountText = null!;

    public override void Setup(ResourceDonationDropdownViewOption option)
    {
        resourceIcon.Sprite = option.ResourceSprite;
        resourceNameText.Text = option.ResourceName;
        amountText.Text = option.Cost.AsFormattedAmount();
        // Gives each row a name made of its resource and cost, which tells the rows apart in the
        // node tree.
        Node.Name = $"Item: {option.ResourceName}|{amountText.Text}";
    }
}
