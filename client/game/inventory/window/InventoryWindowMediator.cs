using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>What the player owns, in four tabs: buildings, instant items, spells and kits.</summary>
public sealed class InventoryWindowMediator : AbstractWindowLoadingMediator<List<ICityEntityItem>>
{
    [Inject] private readonly IInventoryDataProvider inventory = null!;
    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly LoadInventoryCommand loadInventory = null!;

    private DisenchantModeMediator? DisenchantMode => field ??= Node.GetInChildren<DisenchantModeMediator>(includeInactive: true);

    protected override void StartLoadingData() => loadInventory.Execute();

    protected override void SetupContent(int index, AbstractContent? content)
    {
        base.SetupContent(index, content);
        UpdateDisenchantButton();
    }

    [Inject]
    private void Initialize(InventoryUpdatedSignal updated, FlyingBlimpAnimationCompletedSignal iconArrived)
    {
        Subscribe(updated, () =>
        {
            if (Data is null)
                TurnToNewItems();
            NotifyDataUpdated(inventory.GetCityEntityItems());
        });
        Subscribe(iconArrived, target =>
        {
            if (target == FlyingBlimpTargetEnum.InventorySpellFragments)
                UpdateDisenchantButton();
        });
    }

    /// <summary>Unless the first tab has some, or another one was asked for.</summary>
    private void TurnToNewItems()
    {
        IEnumerable<IInventoryItem>[] tabs = [inventory.GetCityEntityItems(), inventory.GetInstantItems(), [], inventory.GetRewardSelectionKitItems()];
        if (CurrentTabIndex == 0 && Array.FindIndex(tabs, items => items.Any(item => item.IsNew)) is > 0 and var tab)
            SwitchToTab(tab, shouldAnimate: false);
    }

    private void UpdateDisenchantButton()
    {
        var hasItems = CurrentContent switch
        {
            InventorySpellsMediator => inventory.HasSpellItems(),
            InventoryInstantMediator => inventory.HasInstantItems(),
            InventoryCityEntityMediator => inventory.HasBuildingItems(),
            InventorySorceriesMediator => inventory.HasRewardSelectionKitItems(),
            _ => false,
        };
        if (hasItems && crafting.IsCraftingUnlocked())
            DisenchantMode?.EnableEnterButton();
        else
            DisenchantMode?.DisableEnterButton();
    }
}
