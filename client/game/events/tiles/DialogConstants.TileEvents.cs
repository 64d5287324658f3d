/*
 * Declares the dialogs of the tile events as shared static descriptors that other code uses to
 * refer to a dialog. They form three sets: one for the TILE_AMUNI_CURRENCY_EVENT group, one for
 * the TILE_MISTYFOREST_CURRENCY_EVENT group and one without a group. Apart from the tooltip, each
 * dialog is paired with a content dialog, whose name has the suffix "_content" and which takes the
 * same parameter type. The content dialogs are non-modal even where their partner is modal.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Tiles;
using static Tessary.Client.Engine.Ui.Dialogs.DialogGroup;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// The type argument fixes what must be passed when the dialog is opened, so a change here must
    /// also be made in the content partner. The modal dialogs in this class are those that present
    /// rewards.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> TileAmuniAutoCollectReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "TileAmuniAutoCollectReward", TILE_AMUNI_CURRENCY_EVENT, 4800);
    /// <summary>
    /// The name string ends in "_content" while the field ends in Content, so renaming the field
    /// does not rename the dialog, and the string has to be kept in step by hand.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> TileAmuniAutoCollectRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateNonModal(
            "TileAmuniAutoCollectReward_content", TILE_AMUNI_CURRENCY_EVENT);
    /// <summary>
    /// The plain Dialog type has no type argument, so this dialog declares no parameter.
    /// </summary>
    public static readonly Dialog TileAmuniMain = Dialog.CreateNonModal("TileAmuniMain", TILE_AMUNI_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileAmuniMainContent =
        Dialog.CreateNonModal("TileAmuniMain_content", TILE_AMUNI_CURRENCY_EVENT);
    public static readonly Dialog<TileEventRewardDialogParams> TileAmuniReward =
        Dialog<TileEventRewardDialogParams>.CreateModal("TileAmuniReward", TILE_AMUNI_CURRENCY_EVENT, 4800);
    public static readonly Dialog<TileEventRewardDialogParams> TileAmuniRewardContent =
        Dialog<TileEventRewardDialogParams>.CreateNonModal("TileAmuniReward_content", TILE_AMUNI_CURRENCY_EVENT);
    public static readonly Dialog TileAmuniShop = Dialog.CreateNonModal("TileAmuniShop", TILE_AMUNI_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileAmuniShopContent =
        Dialog.CreateNonModal("TileAmuniShop_content", TILE_AMUNI_CURRENCY_EVENT);
    /// <summary>
    /// Takes the event itself as its parameter, so that one parameter type serves the start dialogs
    /// of both events.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> TileAmuniStart =
        Dialog<ISeasonalEvent>.CreateNonModal("TileAmuniStart", TILE_AMUNI_CURRENCY_EVENT, 4800);
    /// <summary>
    /// Passes a layer of its own, unlike the content dialogs that leave it to the default of
    /// CreateNonModal.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> TileAmuniStartContent =
        Dialog<ISeasonalEvent>.CreateNonModal("TileAmuniStart_content", TILE_AMUNI_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileAmuniToolShop = Dialog.CreateNonModal("TileAmuniToolShop", TILE_AMUNI_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileAmuniToolShopContent =
        Dialog.CreateNonModal("TileAmuniToolShop_content", TILE_AMUNI_CURRENCY_EVENT);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> TileMistyForestAutoCollectReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "TileMistyForestAutoCollectReward", TILE_MISTYFOREST_CURRENCY_EVENT, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> TileMistyForestAutoCollectRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateNonModal(
            "TileMistyForestAutoCollectReward_content", TILE_MISTYFOREST_CURRENCY_EVENT);
    public static readonly Dialog TileMistyForestMain =
        Dialog.CreateNonModal("TileMistyForestMain", TILE_MISTYFOREST_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileMistyForestMainContent =
        Dialog.CreateNonModal("TileMistyForestMain_content", TILE_MISTYFOREST_CURRENCY_EVENT);
    public static readonly Dialog TileMistyForestShop =
        Dialog.CreateNonModal("TileMistyForestShop", TILE_MISTYFOREST_CURRENCY_EVENT);
    public static readonly Dialog TileMistyForestShopContent =
        Dialog.CreateNonModal("TileMistyForestShop_content", TILE_MISTYFOREST_CURRENCY_EVENT);
    public static readonly Dialog<ISeasonalEvent> TileMistyForestStart =
        Dialog<ISeasonalEvent>.CreateNonModal("TileMistyForestStart", TILE_MISTYFOREST_CURRENCY_EVENT, 4800);
    public static readonly Dialog<ISeasonalEvent> TileMistyForestStartContent =
        Dialog<ISeasonalEvent>.CreateNonModal("TileMistyForestStart_content", TILE_MISTYFOREST_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileMistyForestToolShop =
        Dialog.CreateNonModal("TileMistyForestToolShop", TILE_MISTYFOREST_CURRENCY_EVENT, 4800);
    public static readonly Dialog TileMistyForestToolShopContent =
        Dialog.CreateNonModal("TileMistyForestToolShop_content", TILE_MISTYFOREST_CURRENCY_EVENT);
    /// <summary>
    /// Belongs to no event group. Because the group argument is left out, the layer has to be
    /// passed by name.
    /// </summary>
    public static readonly Dialog<TileEventRewardDialogParams> TileEventReward =
        Dialog<TileEventRewardDialogParams>.CreateModal("TileEventReward", baseLayer: 4800);
    public static readonly Dialog<TileEventRewardDialogParams> TileEventRewardContent =
        Dialog<TileEventRewardDialogParams>.CreateNonModal("TileEventReward_content");
    /// <summary>
    /// Stands alone: it has no content partner, no group, no parameter type and no explicit layer.
    /// </summary>
    public static readonly Dialog TileEventRewardTooltip = Dialog.CreateNonModal("TileEventRewardTooltip");
}
