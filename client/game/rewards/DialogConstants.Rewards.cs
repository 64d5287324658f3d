/*
 * Adds the reward dialogs to the shared DialogConstants class. Each field ties a dialog name to a
 * modal or non-modal mode and, if it is generic, to the type of parameter that goes with it.
 * Several screens have a second dialog with "_content" added to the name. The namespace differs
 * from the folder because all parts of a partial class must be in the same one.
 */
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// The reward screens and the kit preview set base layer 4800, while their content dialogs
    /// leave the layer at its default.
    /// </summary>
    public static readonly Dialog<IRewardScreenInfo> EventThemedRewardScreen =
        Dialog<IRewardScreenInfo>.CreateNonModal("EventThemedReward", baseLayer: 4800);
    public static readonly Dialog<IRewardScreenInfo> EventThemedRewardScreenContent =
        Dialog<IRewardScreenInfo>.CreateNonModal("EventThemedReward_content");
    public static readonly Dialog<IRewardScreenInfo> RewardScreen =
        Dialog<IRewardScreenInfo>.CreateNonModal("Reward", baseLayer: 4800);
    /// <summary>
    /// Has the same name, parameter type and layer as RewardScreen, so a change to that dialog's
    /// name has to be made in both fields.
    /// </summary>
    public static readonly Dialog<IRewardScreenInfo> DiplomaRewardScreen =
        Dialog<IRewardScreenInfo>.CreateNonModal("Reward", baseLayer: 4800);
    /// <summary>
    /// Has no parameter type, unlike the content dialog of the event-themed screen.
    /// </summary>
    public static readonly Dialog RewardScreenContent = Dialog.CreateNonModal("Reward_content");
    public static readonly Dialog<IRewardSelectionKitItem> RewardSelectionKitOpen =
        Dialog<IRewardSelectionKitItem>.CreateNonModal("RewardSelectionKitOpen");
    public static readonly Dialog<IRewardSelectionKitItem> RewardSelectionKitOpen_content =
        Dialog<IRewardSelectionKitItem>.CreateNonModal("RewardSelectionKitOpen_content");
    /// <summary>
    /// Takes the same item as RewardSelectionKitOpen, which does not set a base layer.
    /// </summary>
    public static readonly Dialog<IRewardSelectionKitItem> RewardSelectionKitPreview =
        Dialog<IRewardSelectionKitItem>.CreateNonModal("RewardSelectionKitPreview", baseLayer: 4800);
    public static readonly Dialog<IRewardSelectionKitItem> RewardSelectionKitPreview_content =
        Dialog<IRewardSelectionKitItem>.CreateNonModal("RewardSelectionKitPreview_content");
    public static readonly Dialog RewardCollectionTooltip = Dialog.CreateNonModal("RewardCollectionTooltip");
    /// <summary>
    /// This is the only modal dialog among these fields.
    /// </summary>
    public static readonly Dialog<RewardSelectionKitParam> RewardSelectionKitTooltip =
        Dialog<RewardSelectionKitParam>.CreateModal("RewardSelectionKitTooltip");
    public static readonly Dialog WeightedRewardTooltip = Dialog.CreateNonModal("WeightedRewardTooltip");
    /// <summary>
    /// Uses the same dialog name as the field above, but lets the caller pass a parameter.
    /// </summary>
    public static readonly Dialog<SimpleWeightedRewardTooltip.Parameter> WeightedRewardTooltipWithParams =
        Dialog<SimpleWeightedRewardTooltip.Parameter>.CreateNonModal("WeightedRewardTooltip");
    public static readonly Dialog WeightedRewardTooltipWithExtraDescription =
        Dialog.CreateNonModal("WeightedRewardTooltipWithExtraDescription");
    public static readonly Dialog WeightedRewardTooltipWithTitleDescriptionRows =
        Dialog.CreateNonModal("WeightedRewardTooltipWithTitleDescriptionRows");
}
