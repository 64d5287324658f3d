/*
 * Adds the season pass dialogs to the shared list of dialog constants, from which callers pick the
 * one to open. Most come in pairs: a window, and a content dialog whose name is the window's name
 * with `_content` added. The type argument is the kind of parameter that a dialog takes, and the
 * plain `Dialog` takes none. All are non-modal, and each is created once, when the class is
 * initialised.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// The string, not the field name, identifies the dialog, so renaming the field is harmless but
    /// changing the string is not.
    /// </summary>
    public static readonly Dialog SeasonPassQuestsOverview = Dialog.CreateNonModal("SeasonPassQuestsOverview", baseLayer: 4800);
    public static readonly Dialog SeasonPassQuestsOverviewContent =
        Dialog.CreateNonModal("SeasonPassQuestsOverview_content", baseLayer: 4800);
    public static readonly Dialog SeasonPassRewardsOverview = Dialog.CreateNonModal("SeasonPassRewardsOverview", baseLayer: 4800);
    public static readonly Dialog SeasonPassRewardsOverviewContent =
        Dialog.CreateNonModal("SeasonPassRewardsOverview_content", baseLayer: 4800);
    public static readonly Dialog<OpenCurrencyEventRewardDialogParams> SeasonPassBuyingReward =
        Dialog<OpenCurrencyEventRewardDialogParams>.CreateNonModal("SeasonPassBuyingReward", baseLayer: 4800);
    /// <summary>
    /// No base layer is given here, unlike for its window, so the default of `CreateNonModal`
    /// applies.
    /// </summary>
    public static readonly Dialog<OpenCurrencyEventRewardDialogParams> SeasonPassBuyingRewardContent =
        Dialog<OpenCurrencyEventRewardDialogParams>.CreateNonModal("SeasonPassBuyingReward_content");
    /// <summary>
    /// The string says `SeasonPassStart`, which differs from the field name. Search for both when
    /// tracing this dialog.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> SeasonPassEventIntro =
        Dialog<ISeasonalEvent>.CreateNonModal("SeasonPassStart", baseLayer: 4800);
    public static readonly Dialog<ISeasonalEvent> SeasonPassEventIntroContent =
        Dialog<ISeasonalEvent>.CreateNonModal("SeasonPassStart_content", baseLayer: 4800);
    public static readonly Dialog<IRewardScreenInfo> SeasonPassThemedReward =
        Dialog<IRewardScreenInfo>.CreateNonModal("SeasonPassThemedReward", baseLayer: 4800);
    public static readonly Dialog<IRewardScreenInfo> SeasonPassThemedRewardContent =
        Dialog<IRewardScreenInfo>.CreateNonModal("SeasonPassThemedReward_content");
    /// <summary>
    /// Stands alone, without a content dialog or a base layer. Its parameter is a string.
    /// </summary>
    public static readonly Dialog<string> SeasonPassLockedChestTooltip = Dialog<string>.CreateNonModal(
        "SeasonPassLockedChestTooltip");
}
