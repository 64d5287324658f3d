using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>Shows the resources that an item would give the player now.</summary>
public sealed class ResourceItemBenefitMediator : Component
{
    [Wired] private readonly Node rows = null!;
    [Wired] private readonly Template rowTemplate = null!;

    [Inject] private readonly Container container = null!;
    [Inject] private readonly IInstantItemDataProvider instantItems = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ISettings settings = null!;

    public void UpdateBenefits(IResourceItem resourceItem)
    {
        rows.RemoveAllChildren();
        foreach (var type in resourceItem.ResourceTypes)
        {
            if (instantItems.CalculateBenefitOfCap(type, resourceItem) is not { } benefit)
                continue;
            var info = new ResourceInfo(
                sprites.GetSpriteForResource(type), null, benefit.FormattedValue(), settings.GetFontColors()!.Boosted);
            container.Instantiate<ResourceSlotView>(rowTemplate, rows).SetResourceInfo(info);
        }
    }
}
