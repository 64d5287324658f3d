using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>What the player owns, in four tabs: buildings, instant items, spells and kits.</summary>
public sealed class InventoryWindowMediator : AbstractWindowLoadingMediator<List<ICityEntityItem>>
{
    private const int TabCount = 4;

    [Inject] private readonly IInventoryDataProvider inventory = null!;
    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly LoadInventoryCommand loadInventory = null!;

    private bool wasFilled;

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
        wasFilled = ItemsOf(index).Any();
        UpdateDisenchantButton();
    }

    [Inject]
    private void Initialize(InventoryUpdatedSignal updated, FlyingBlimpAnimationCompletedSignal iconArrived)
    {
        Subscribe(updated, () =>
        {
            var isFilled = ItemsOf(CurrentTabIndex).Any();
            if (Data is null ? CurrentTabIndex == 0 : wasFilled && !isFilled)
                TurnToNewItems();
            wasFilled |= isFilled;
            NotifyDataUpdated(inventory.GetCityEntityItems());
        });
        Subscribe(iconArrived, target =>
        {
            if (target == FlyingBlimpTargetEnum.InventorySpellFragments)
                UpdateDisenchantButton();
        });
    }

    /// <summary>When the window opens on its first tab, and when the last item of a tab was used, which may have brought others.</summary>
    private void TurnToNewItems()
    {
        for (var tab = 0; tab < TabCount; tab++)
        {
            if (!ItemsOf(tab).Any(item => item.IsNew))
                continue;
            if (tab != CurrentTabIndex)
                SwitchToTab(tab, shouldAnimate: false);
            return;
        }
    }

    private IEnumerable<IInventoryItem> ItemsOf(int? tab) => tab switch
    {
        0 => inventory.GetCityEntityItems(),
        1 => inventory.GetInstantItems(),
        3 => inventory.GetRewardSelectionKitItems(),
        _ => [],
    };

    private void UpdateDisenchantButton()
    {
        if (ShowsItems && crafting.IsCraftingUnlocked())
            DisenchantMode?.EnableEnterButton();
        else
            DisenchantMode?.DisableEnterButton();
    }
}
