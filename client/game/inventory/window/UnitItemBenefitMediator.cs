/*
 * Fills a list of rows with the troops an item yields, one row per unit config id. Each call to
 * UpdateBenefits clears the rows and builds them again from the item's config, so the same view
 * can be reused for another item.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>Shows the troops that an item gives the player.</summary>
public sealed class UnitItemBenefitMediator : Component
{
    [Wired] private readonly Node rows = null!;
    [Wired] private readonly Template rowTemplate = null!;

    [Inject] private readonly Container container = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ISquadSizeDataProvider squadSizes = null!;
    [Inject] private readonly IUnitConfigDataProvider units = null!;
    [Inject] private readonly ISettings settings = null!;

    public void UpdateBenefits(IUnitItem unitItem)
    {
        rows.RemoveAllChildren();
        if (unitItem.ItemConfig is not IUnitItemConfig config)
        {
            // The rows are already cleared here, so an item with another kind of config leaves the
            // list empty instead of showing the previous item's troops.
            ErrorTracking.RecordException(
                "WrongInstantItemType",
                $"ItemConfig of item {unitItem} with type {unitItem.InstantItemType} could not be parsed to IUnitItemConfig");
            return;
        }

        foreach (var unit in config.UnitConfigIds.Select(name => units.GetUnitConfigByBaseName(name, 1)))
        {
            var sprite = sprites.GetSpriteForResource(ResourceType.GetResourceTypeForString(unit.BaseName));
            // The largest regular squad of the unit times the item's stacks: a squad of 10 and 3
            // stacks show 30.
            var count = squadSizes.GetRegularSquadMaxUnits(unit) * unitItem.Stacks;
            container.Instantiate<ResourceSlotView>(rowTemplate, rows)
                .SetResourceInfo(new ResourceInfo(sprite, null, count.FormattedValue(), settings.GetFontColors()!.Boosted));
        }
    }
}
