using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Inventory.Window;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<ICityEntity> SpendAwKp = Dialog<ICityEntity>.CreateNonModal("AncientWonderKpSpending");
    public static readonly Dialog<ICityEntity> SpendAwKpContent =
        Dialog<ICityEntity>.CreateNonModal("AncientWonderKpSpending_content");
    public static readonly Dialog Inventory = Dialog.CreateNonModal("Inventory");
    public static readonly Dialog InventoryBuildingScrollView = Dialog.CreateNonModal("InventoryBuildingScrollView_content");
    public static readonly Dialog InventoryBuildingSlot = Dialog.CreateNonModal("InventoryBuildingSlot_content");
    public static readonly Dialog<IList<IInventoryItem>> InventoryInstantItemInfo =
        Dialog<IList<IInventoryItem>>.CreateNonModal("InventoryInstantItemInfo");
    public static readonly Dialog<IList<IInventoryItem>> InventoryInstantItemInfoContent =
        Dialog<IList<IInventoryItem>>.CreateNonModal("InventoryInstantItemInfo_content");
    public static readonly Dialog InventoryInstantScrollView = Dialog.CreateNonModal("InventoryInstantScrollView_content");
    public static readonly Dialog InventoryInstantSlot = Dialog.CreateNonModal("InventoryInstantSlot_content");
    public static readonly Dialog<IList<IInventoryItem>> InventoryCityEntityItemInfo =
        Dialog<IList<IInventoryItem>>.CreateNonModal("InventoryItemInfo");
    public static readonly Dialog<IList<IInventoryItem>> InventoryCityEntityItemInfoContent =
        Dialog<IList<IInventoryItem>>.CreateNonModal("InventoryItemInfo_content");
    public static readonly Dialog InventorySorceriesScrollView = Dialog.CreateNonModal("InventorySorceriesScrollView_content");
    public static readonly Dialog InventorySpellsScrollView = Dialog.CreateNonModal("InventorySpellsScrollView_content");
    public static readonly Dialog<TeleportSpellConfirmationContent.Parameter> TeleportConfirmationConfirmation =
        Dialog<TeleportSpellConfirmationContent.Parameter>.CreateNonModal("TeleportSpellConfirmation");
    public static readonly Dialog<TeleportSpellConfirmationContent.Parameter> TeleportConfirmationConfirmationContent =
        Dialog<TeleportSpellConfirmationContent.Parameter>.CreateNonModal("TeleportSpellConfirmation_content");
    public static readonly Dialog<TimeReductionWindowParameter> ReduceTime =
        Dialog<TimeReductionWindowParameter>.CreateNonModal("TimeReduction");
    public static readonly Dialog<TimeReductionWindowParameter> ReduceTimeContent =
        Dialog<TimeReductionWindowParameter>.CreateNonModal("TimeReduction_content");
    public static readonly Dialog<BattleResultSlotData> HealUnit =
        Dialog<BattleResultSlotData>.CreateNonModal("UnitInstantHeal");
    public static readonly Dialog<BattleResultSlotData> HealUnitContent =
        Dialog<BattleResultSlotData>.CreateNonModal("UnitInstantHeal_content");
    public static readonly Dialog MysticalObjectTooltip = Dialog.CreateNonModal("MysticalObjectTooltip");
}
