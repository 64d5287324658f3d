/*
 * Builds the options of the donation dropdown and defines the row that displays them.
 * GetViewOptions combines sprite, name and cost for each available resource type, and Setup copies
 * such an option into the row.
 */
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

/// <summary>Lists the resources that the player can donate, and how much of each the next donation costs.</summary>
public sealed class CauldronResourceDonationDropdownListView : DropdownMediator<ResourceDonationDropdownViewOption>
{
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ICauldronResourceDonationDataProvider donations = null!;

    /// <summary>
    /// Keeps the order of the available types. The costs are read at the time of the call, so an
    /// option holds a snapshot that does not follow later donations.
    /// </summary>
    protected override IReadOnlyList<ResourceDonationDropdownViewOption> GetViewOptions() =>
        donations.GetAvailableResourceTypes().ConvertAll(type => new ResourceDonationDropdownViewOption(
            sprites.GetSpriteForResource(type), resources.GetResourceNameForResourceType(type), donations.GetResourceCost(type)));
}

/// <summary>
/// The sprite may be null; the cost is the raw number, which the row formats.
/// </summary>
public readonly record struct ResourceDonationDropdownViewOption(Sprite? ResourceSprite, string ResourceName, int Cost);

public sealed class CauldronResourceDonationDropdownListItemView : DropdownItemView<ResourceDonationDropdownViewOption>
{
    [Wired] private readonly Image resourceIcon = null!;
    [Wired] private readonly Text resourceNameText = null!, amountText = null!;

    public override void Setup(ResourceDonationDropdownViewOption option)
    {
        resourceIcon.Sprite = option.ResourceSprite;
        resourceNameText.Text = option.ResourceName;
        amountText.Text = option.Cost.AsFormattedAmount();
        // Reuses the text just set, so the node name shows the same formatted cost as the row.
        Node.Name = $"Item: {option.ResourceName}|{amountText.Text}";
    }
}
