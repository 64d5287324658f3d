using Tessary.Client.Engine.Ui.Tooltips.Items;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<object> EventThemedRewardScreen =
        Dialog<object>.CreateNonModal("EventThemedReward", baseLayer: 4800); // IRewardScreenInfo
    public static readonly Dialog<List<IReward>> GiftReward = Dialog<List<IReward>>.CreateModal("GiftReward", baseLayer: 4800);
    public static readonly Dialog<List<IReward>> GiftRewardContent = Dialog<List<IReward>>.CreateNonModal("GiftReward_content");
    public static readonly Dialog IntroductionPopupGift = Dialog.CreateNonModal("IntroductionPopupGift", baseLayer: 4800);
    public static readonly Dialog IntroductionPopupGiftContent = Dialog.CreateNonModal("IntroductionPopupGift_content");
    public static readonly Dialog<object> RewardScreen =
        Dialog<object>.CreateNonModal("Reward", baseLayer: 4800); // IRewardScreenInfo
    public static readonly Dialog<object> DiplomaRewardScreen =
        Dialog<object>.CreateNonModal("Reward", baseLayer: 4800); // IRewardScreenInfo
    public static readonly Dialog RewardScreenContent = Dialog.CreateNonModal("Reward_content");
    public static readonly Dialog<object> RewardSelectionKitOpen =
        Dialog<object>.CreateNonModal("RewardSelectionKitOpen"); // IRewardSelectionKitItem
    public static readonly Dialog<object> RewardSelectionKitOpen_content =
        Dialog<object>.CreateNonModal("RewardSelectionKitOpen_content"); // IRewardSelectionKitItem
    public static readonly Dialog<object> RewardSelectionKitPreview =
        Dialog<object>.CreateNonModal("RewardSelectionKitPreview", baseLayer: 4800); // IRewardSelectionKitItem
    public static readonly Dialog<object> RewardSelectionKitPreview_content =
        Dialog<object>.CreateNonModal("RewardSelectionKitPreview_content"); // IRewardSelectionKitItem
    public static readonly Dialog RewardCollectionTooltip = Dialog.CreateNonModal("RewardCollectionTooltip");
    public static readonly Dialog<RewardSelectionKitParam> RewardSelectionKitTooltip =
        Dialog<RewardSelectionKitParam>.CreateModal("RewardSelectionKitTooltip");
    public static readonly Dialog WeightedRewardTooltip = Dialog.CreateNonModal("WeightedRewardTooltip");
    public static readonly Dialog<SimpleWeightedRewardTooltip.Parameter> WeightedRewardTooltipWithParams =
        Dialog<SimpleWeightedRewardTooltip.Parameter>.CreateNonModal("WeightedRewardTooltip");
    public static readonly Dialog WeightedRewardTooltipWithExtraDescription =
        Dialog.CreateNonModal("WeightedRewardTooltipWithExtraDescription");
    public static readonly Dialog WeightedRewardTooltipWithTitleDescriptionRows =
        Dialog.CreateNonModal("WeightedRewardTooltipWithTitleDescriptionRows");
}
