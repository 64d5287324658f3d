/*
 * Declares the dialogs of two shuffle events, which have the same set of windows: main, reward
 * collection, shop and start. Each window has two entries, and the string of the second ends in
 * "_content". The string repeats the field name, except that a final "Content" becomes "_content",
 * so a renamed field needs its string checked too. The type argument fixes the data a caller must
 * supply, and the group ties an entry to its event.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using static Tessary.Client.Engine.Ui.Dialogs.DialogGroup;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog ShuffleGardenMain = Dialog.CreateNonModal("ShuffleGardenMain", SHUFFLE_GARDEN_EVENT, 4800);
    public static readonly Dialog ShuffleGardenMainContent =
        Dialog.CreateNonModal("ShuffleGardenMain_content", SHUFFLE_GARDEN_EVENT);
    /// <summary>
    /// Takes the opened chest's reward as its data. This entry is modal, while its content entry is
    /// non-modal.
    /// </summary>
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> ShuffleGardenOpenAndCollectReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "ShuffleGardenOpenAndCollectReward", SHUFFLE_GARDEN_EVENT, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> ShuffleGardenOpenAndCollectRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateNonModal(
            "ShuffleGardenOpenAndCollectReward_content", SHUFFLE_GARDEN_EVENT);
    public static readonly Dialog ShuffleGardenShop = Dialog.CreateNonModal("ShuffleGardenShop", SHUFFLE_GARDEN_EVENT);
    public static readonly Dialog ShuffleGardenShopContent =
        Dialog.CreateNonModal("ShuffleGardenShop_content", SHUFFLE_GARDEN_EVENT);
    /// <summary>
    /// Unlike the reward pair, both start entries are modal. They take the seasonal event as their
    /// data.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> ShuffleGardenStart =
        Dialog<ISeasonalEvent>.CreateModal("ShuffleGardenStart", SHUFFLE_GARDEN_EVENT);
    public static readonly Dialog<ISeasonalEvent> ShuffleGardenStartContent =
        Dialog<ISeasonalEvent>.CreateModal("ShuffleGardenStart_content", SHUFFLE_GARDEN_EVENT);
    /// <summary>
    /// From here on the entries mirror those above in data type, modality and number, and differ in
    /// name and group. A change to one event's window usually needs the same change here.
    /// </summary>
    public static readonly Dialog ShufflePostalMain =
        Dialog.CreateNonModal("ShufflePostalMain", SHUFFLE_POSTAL_SHUFFLE_EVENT, 4800);
    public static readonly Dialog ShufflePostalMainContent =
        Dialog.CreateNonModal("ShufflePostalMain_content", SHUFFLE_POSTAL_SHUFFLE_EVENT);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> ShufflePostalOpenAndCollectReward =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateModal(
            "ShufflePostalOpenAndCollectReward", SHUFFLE_POSTAL_SHUFFLE_EVENT, 4800);
    public static readonly Dialog<OpenAndCollectEventRewardDialogParams> ShufflePostalOpenAndCollectRewardContent =
        Dialog<OpenAndCollectEventRewardDialogParams>.CreateNonModal(
            "ShufflePostalOpenAndCollectReward_content", SHUFFLE_POSTAL_SHUFFLE_EVENT);
    public static readonly Dialog ShufflePostalShop = Dialog.CreateNonModal("ShufflePostalShop", SHUFFLE_POSTAL_SHUFFLE_EVENT);
    public static readonly Dialog ShufflePostalShopContent =
        Dialog.CreateNonModal("ShufflePostalShop_content", SHUFFLE_POSTAL_SHUFFLE_EVENT);
    public static readonly Dialog<ISeasonalEvent> ShufflePostalStart =
        Dialog<ISeasonalEvent>.CreateModal("ShufflePostalStart", SHUFFLE_POSTAL_SHUFFLE_EVENT);
    public static readonly Dialog<ISeasonalEvent> ShufflePostalStartContent =
        Dialog<ISeasonalEvent>.CreateModal("ShufflePostalStart_content", SHUFFLE_POSTAL_SHUFFLE_EVENT);
}
