/*
 * Adds the daily gift's dialogs to the shared dialog constants: a modal reward window and a
 * non-modal introduction, both on base layer 4800, each paired with a non-modal dialog for its
 * content.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<List<IReward>> GiftReward = Dialog<List<IReward>>.CreateModal("GiftReward", baseLayer: 4800);
    public static readonly Dialog<List<IReward>> GiftRewardContent = Dialog<List<IReward>>.CreateNonModal("GiftReward_content");
    public static readonly Dialog IntroductionPopupGift = Dialog.CreateNonModal("IntroductionPopupGift", baseLayer: 4800);
    public static readonly Dialog IntroductionPopupGiftContent = Dialog.CreateNonModal("IntroductionPopupGift_content");
}
