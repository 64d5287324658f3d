using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>
/// The inventory window, with four tabs: buildings, instant items, spells and kits. New items count as seen once the window
/// closes.
/// </summary>
public sealed class InventoryWindowMediator : AbstractWindowLoadingMediator<List<ICityEntityItem>>
{
    [Inject] private readonly IInventoryDataProvider inventory = null!;
    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly LoadInventoryCommand loadInventory = null!;
    [Inject] private readonly IIndicatorDetector badges = null!;
    [Inject] private readonly ClearIndicatorCommand clearIndicator = null!;

    private bool ShowsItems => CurrentContent switch
    {
        InventorySpellsMediator => inventory.HasSpellItems(),
        InventoryInstantMediator => inventory.HasInstantItems(),
        InventoryCityEntityMediator => inventory.HasBuildingItems(),
        InventorySorceriesMediator => inventory.HasRewardSelectionKitItems(),
        _ => false,
    };

    private DisenchantModeMediator? DisenchantMode => field ??= Node.GetInChildren<DisenchantModeMediator>(includeInactive: true);

    protected override void StartLoadingData() => loadInventory.Execute();

    protected override void SetupContent(int index, AbstractContent? content)
    {
        base.SetupContent(index, content);
        UpdateDisenchantButton();
    }

    protected override void OnDestroy()
    {
        if (Data is not null && badges.Detect(IndicatorId.INVENTORY_ITEMS) > 0)
            clearIndicator.Execute(IndicatorId.INVENTORY_ITEMS);
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(InventoryUpdatedSignal updated, FlyingBlimpAnimationCompletedSignal iconArrived)
    {
        Subscribe(updated, () =>
        {
            // Switches to a tab with new items when the window opens.
            if (Data is null && CurrentTabIndex == 0)
                TurnToNewItems();
            NotifyDataUpdated(inventory.GetCityEntityItems());
        });
        Subscribe(iconArrived, target =>
        {
            if (target == FlyingBlimpTargetEnum.InventorySpellFragments)
                UpdateDisenchantButton();
        });
    }

    private void TurnToNewItems()
    {
        IEnumerable<IInventoryItem>[] tabs = [
            inventory.GetCityEntityItems(), inventory.GetInstantItems(), [], inventory.GetRewardSelectionKitItems()];
        if (Array.FindIndex(tabs, items => items.Any(item => item.IsNew)) is >= 0 and var tab && tab != CurrentTabIndex)
            SwitchToTab(tab, shouldAnimate: false);
    }

    private void UpdateDisenchantButton()
    {
        if (ShowsItems && crafting.IsCraftingUnlocked())
            DisenchantMode?.EnableEnterButton();
        else
            DisenchantMode?.DisableEnterButton();
    }
}
