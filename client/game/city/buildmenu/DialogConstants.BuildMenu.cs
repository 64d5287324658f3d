using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Shop.Marketing;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<BoostedGoodInfoPopupParameter> BoostedProductionWarningPopup =
        Dialog<BoostedGoodInfoPopupParameter>.CreateNonModal("BoostedProductionWarningPopup");
    public static readonly Dialog<BoostedGoodInfoPopupParameter> BoostedProductionWarningPopupContent =
        Dialog<BoostedGoodInfoPopupParameter>.CreateNonModal("BoostedProductionWarningPopup_content");
    public static readonly Dialog Building = Dialog.CreateNonModal("Building");
    public static readonly Dialog<ICrmCallToAction> BuildingWithID = Dialog<ICrmCallToAction>.CreateNonModal("Building");
    public static readonly Dialog BuildingSlot = Dialog.CreateNonModal("BuildingSlot_content");
    public static readonly Dialog BuildingSlotScrollView = Dialog.CreateNonModal("BuildingSlotScrollView_content");
    public static readonly Dialog<GridPosition> BuildExpansion = Dialog<GridPosition>.CreateNonModal("BuyExpansionWindow");
}
