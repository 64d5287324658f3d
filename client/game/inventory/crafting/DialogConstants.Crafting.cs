/*
 * Adds the dialogs of crafting and disenchanting to the shared constants, each with its name, its
 * modality and, where it needs one, the type of its parameter.
 */
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Window;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog CraftingContent = Dialog.CreateNonModal("Crafting_content");
    public static readonly Dialog CraftingItemDetail = Dialog.CreateNonModal("CraftingItemDetail");
    /// <summary>
    /// Being modal matters to DisenchantController: opening this popup over the inventory does not
    /// make it send the gathered disenchantments.
    /// </summary>
    public static readonly Dialog<DisenchantConfirmationPopupParam> DisenchantConfirmationPopup =
        Dialog<DisenchantConfirmationPopupParam>.CreateModal("DisenchantConfirmationPopup");
    public static readonly Dialog<IInventoryItem> DisenchantConfirmationPopupContent =
        Dialog<IInventoryItem>.CreateModal("DisenchantConfirmationPopup_content");
    public static readonly Dialog CraftingItemDetailContent = Dialog.CreateNonModal("CraftingItemDetail_content");
    public static readonly Dialog DisenchantmentBonusTooltip = Dialog.CreateNonModal("DisenchantmentBonusTooltip");
    public static readonly Dialog SpellFragmentBonusTooltip = Dialog.CreateNonModal("SpellFragmentBonusTooltip");
}
