/*
 * Defines the dialogs of the dwarven and the kitchen merge event, and a tooltip for chains. Both
 * events have a shop, a main, a reward and a start dialog, each paired with a content dialog. Shop
 * and main dialogs are non-modal, reward and start dialogs are modal. The namespace differs from
 * the folder because a partial class is joined only within one namespace.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using static Tessary.Client.Engine.Ui.Dialogs.DialogGroup;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog MergeDwarvenGameCurrencyShop =
        Dialog.CreateNonModal("MergeDwarvenGameCurrencyShop", DWARVEN_MERGE);
    /// <summary>
    /// A content dialog has the name of its window plus "_content", so the two names must be
    /// changed together.
    /// </summary>
    public static readonly Dialog MergeDwarvenGameCurrencyShopContent =
        Dialog.CreateNonModal("MergeDwarvenGameCurrencyShop_content", DWARVEN_MERGE);
    /// <summary>
    /// The main and reward dialogs of both events pass this number; their content dialogs do not.
    /// </summary>
    public static readonly Dialog MergeDwarvenGameMain = Dialog.CreateNonModal("MergeDwarvenGameMain", DWARVEN_MERGE, 4800);
    public static readonly Dialog MergeDwarvenGameMainContent =
        Dialog.CreateNonModal("MergeDwarvenGameMain_content", DWARVEN_MERGE);
    /// <summary>
    /// The type argument ties the dialog to the reward data it works with, and its content dialog
    /// uses the same type.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> MergeDwarvenGameReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal("MergeDwarvenGameReward", DWARVEN_MERGE, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> MergeDwarvenGameRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal("MergeDwarvenGameReward_content", DWARVEN_MERGE);
    /// <summary>
    /// Typed by the interface, so it does not depend on one concrete event class.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> MergeDwarvenGameStart =
        Dialog<ISeasonalEvent>.CreateModal("MergeDwarvenGameStart", DWARVEN_MERGE);
    public static readonly Dialog<ISeasonalEvent> MergeDwarvenGameStartContent =
        Dialog<ISeasonalEvent>.CreateModal("MergeDwarvenGameStart_content", DWARVEN_MERGE);
    /// <summary>
    /// The kitchen dialogs match the dwarven ones in modality, data types and numbers. Their names
    /// lack the word "Game", so MergeKitchenMain stands beside MergeDwarvenGameMain.
    /// </summary>
    public static readonly Dialog MergeKitchenCurrencyShop = Dialog.CreateNonModal("MergeKitchenCurrencyShop", KITCHEN_MERGE);
    public static readonly Dialog MergeKitchenCurrencyShopContent =
        Dialog.CreateNonModal("MergeKitchenCurrencyShop_content", KITCHEN_MERGE);
    public static readonly Dialog MergeKitchenMain = Dialog.CreateNonModal("MergeKitchenMain", KITCHEN_MERGE, 4800);
    public static readonly Dialog MergeKitchenMainContent = Dialog.CreateNonModal("MergeKitchenMain_content", KITCHEN_MERGE);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> MergeKitchenReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal("MergeKitchenReward", KITCHEN_MERGE, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> MergeKitchenRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal("MergeKitchenReward_content", KITCHEN_MERGE);
    public static readonly Dialog<ISeasonalEvent> MergeKitchenStart =
        Dialog<ISeasonalEvent>.CreateModal("MergeKitchenStart", KITCHEN_MERGE);
    public static readonly Dialog<ISeasonalEvent> MergeKitchenStartContent =
        Dialog<ISeasonalEvent>.CreateModal("MergeKitchenStart_content", KITCHEN_MERGE);
    /// <summary>
    /// Names no group, unlike the dialogs above, and so is not tied to either event.
    /// </summary>
    public static readonly Dialog MergeChainTooltip = Dialog.CreateNonModal("MergeChainTooltip");
}
