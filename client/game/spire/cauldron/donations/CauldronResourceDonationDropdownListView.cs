using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

/// <summary>The resources that can be donated, with what the next donation of each takes.</summary>
public sealed class CauldronResourceDonationDropdownListView : DropdownMediator<ResourceDonationDropdownViewOption>
{
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ICauldronResourceDonationDataProvider donations = null!;

    protected override IReadOnlyList<ResourceDonationDropdownViewOption> GetViewOptions() =>
        donations.GetAvailableResourceTypes().ConvertAll(type => new ResourceDonationDropdownViewOption(
            sprites.GetSpriteForResource(type), resources.GetResourceNameForResourceType(type), donations.GetResourceCost(type)));
}
