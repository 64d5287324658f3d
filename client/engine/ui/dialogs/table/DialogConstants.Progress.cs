/*
 * Declares descriptors for ancient wonders, quests, the mentor and the reward screens. Several
 * ancient wonder entries exist only as "_content" strings with no window of the same stem here, so
 * the suffix does not guarantee a pair. Payloads are mostly hidden behind object and named in the
 * trailing notes; the mentor pair is the exception, with a type the compiler checks. No entry
 * passes a group, so baseLayer is given by name where it is needed.
 */
using Tessary.Client.Game.Quests.Mentor;

namespace Tessary.Client.Engine.Ui.Dialogs;

// Rewards, quests, research and ancient wonders.
public static partial class DialogConstants
{
    /// <summary>
    /// The field says AncientWonders but the string says "AncientWonderContributions_content", in
    /// the singular. The strings decide the dialog name, so copy them exactly.
    /// </summary>
    public static readonly Dialog AncientWondersContributions = Dialog.CreateNonModal("AncientWonderContributions_content");
    /// <summary>
    /// The window takes an ICityEntity, while the levels tab below takes nothing and uses the stem
    /// "AncientWonderLevelsOverview". The two strings therefore do not form a window and content
    /// pair.
    /// </summary>
    public static readonly Dialog<object> AncientWonderLevels =
        Dialog<object>.CreateNonModal("AncientWonderLevels"); // ICityEntity
    public static readonly Dialog AncientWonderLevelsTab = Dialog.CreateNonModal("AncientWonderLevelsOverview_content");
    public static readonly Dialog AncientWonderOtherResearch = Dialog.CreateNonModal("AncientWonderOtherResearch_content");
    public static readonly Dialog TabAncientWonderOverviewContent = Dialog.CreateNonModal("AncientWonderOverview_content");
    public static readonly Dialog AncientWonderOwnResearch = Dialog.CreateNonModal("AncientWonderOwnResearch_content");
    public static readonly Dialog AncientWonderProduction = Dialog.CreateNonModal("AncientWonderProduction_content");
    /// <summary>
    /// The note asks for an ICityEntityConfig, not the ICityEntity that AncientWonderLevels
    /// expects. The object type hides that difference, and the content entry takes no payload.
    /// </summary>
    public static readonly Dialog<object> AncientWonderRuneInsertion =
        Dialog<object>.CreateNonModal("AncientWonderRuneInsertion"); // ICityEntityConfig
    public static readonly Dialog AncientWonderRuneInsertionContent = Dialog.CreateNonModal("AncientWonderRuneInsertion_content");
    public static readonly Dialog AllAncientWonders = Dialog.CreateNonModal("AncientWonders");
    public static readonly Dialog AncientWondersScrollView = Dialog.CreateNonModal("AncientWonderScrollView_content");
    public static readonly Dialog AncientWonderUpgrade = Dialog.CreateNonModal("AncientWonderUpgrade_content");
    public static readonly Dialog<object> AWHelpOption = Dialog<object>.CreateNonModal("AwHelpOption"); // IAWHelpOtherPlayerModel
    public static readonly Dialog<object> AWHelpOptionsScrollview =
        Dialog<object>.CreateNonModal("AwHelpOption_content"); // IAWHelpOtherPlayerModel
    public static readonly Dialog<object> EventThemedRewardScreen =
        Dialog<object>.CreateNonModal("EventThemedReward", baseLayer: 4800); // IRewardScreenInfo
    /// <summary>
    /// The window is modal at layer 4800 and its content is non-modal at the default layer, yet
    /// both note a List&lt;IReward&gt;.
    /// </summary>
    public static readonly Dialog<object> GiftReward = Dialog<object>.CreateModal("GiftReward", baseLayer: 4800); // List<IReward>
    public static readonly Dialog<object> GiftRewardContent =
        Dialog<object>.CreateNonModal("GiftReward_content"); // List<IReward>
    public static readonly Dialog IntroductionPopupGift = Dialog.CreateNonModal("IntroductionPopupGift", baseLayer: 4800);
    public static readonly Dialog IntroductionPopupGiftContent = Dialog.CreateNonModal("IntroductionPopupGift_content");
    /// <summary>
    /// These three content entries belong to the KeyDialog windows declared with the event skins.
    /// The windows take an IQuest and a group; the contents take neither, so only the string stem
    /// links them.
    /// </summary>
    public static readonly Dialog KeyDialogQuestsContent = Dialog.CreateNonModal("KeyDialogQuestMainEvent_content");
    public static readonly Dialog KeyDialogLastQuestMilestoneContent =
        Dialog.CreateNonModal("KeyDialogQuestMainEventLastQuest_content");
    public static readonly Dialog KeyDialogQuestMainEventWaitingForQuestContent =
        Dialog.CreateNonModal("KeyDialogQuestMainEventWaitingForQuest_content");
    public static readonly Dialog<MentorWindowParameter> Mentor =
        Dialog<MentorWindowParameter>.CreateNonModal("MentorWithBubble");
    public static readonly Dialog<MentorWindowParameter> MentorContent =
        Dialog<MentorWindowParameter>.CreateNonModal("MentorWithBubble_content");
    /// <summary>
    /// The window string is "Milestone" and the content string is "milestone_content", with a small
    /// m. Ordinary string comparison in C# is case-sensitive, so do not derive one from the other
    /// by adding the suffix.
    /// </summary>
    public static readonly Dialog<object> MilestoneDetailWindow = Dialog<object>.CreateNonModal("Milestone"); // IQuest
    public static readonly Dialog<object> MilestoneDetailWindowContent =
        Dialog<object>.CreateNonModal("milestone_content"); // IQuest
    public static readonly Dialog<object> QuestPopup = Dialog<object>.CreateNonModal("quest"); // IQuest
    public static readonly Dialog QuestContent = Dialog.CreateNonModal("quest_content");
    /// <summary>
    /// RewardScreen and DiplomaRewardScreen are created with identical arguments, including the
    /// string "Reward". They are two fields built by two factory calls, and a lookup by name alone
    /// cannot tell them apart. Changing the dialog name means editing both, along with
    /// "Reward_content".
    /// </summary>
    public static readonly Dialog<object> RewardScreen =
        Dialog<object>.CreateNonModal("Reward", baseLayer: 4800); // IRewardScreenInfo
    public static readonly Dialog<object> DiplomaRewardScreen =
        Dialog<object>.CreateNonModal("Reward", baseLayer: 4800); // IRewardScreenInfo
    public static readonly Dialog RewardScreenContent = Dialog.CreateNonModal("Reward_content");
    public static readonly Dialog<object> RewardSelectionKitOpen =
        Dialog<object>.CreateNonModal("RewardSelectionKitOpen"); // IRewardSelectionKitItem
    public static readonly Dialog<object> RewardSelectionKitOpen_content =
        Dialog<object>.CreateNonModal("RewardSelectionKitOpen_content"); // IRewardSelectionKitItem
    /// <summary>
    /// The preview window passes 4800 while the open window above uses the default, though both
    /// expect an IRewardSelectionKitItem.
    /// </summary>
    public static readonly Dialog<object> RewardSelectionKitPreview =
        Dialog<object>.CreateNonModal("RewardSelectionKitPreview", baseLayer: 4800); // IRewardSelectionKitItem
    public static readonly Dialog<object> RewardSelectionKitPreview_content =
        Dialog<object>.CreateNonModal("RewardSelectionKitPreview_content"); // IRewardSelectionKitItem
    public static readonly Dialog<object> SeasonPassThemedReward =
        Dialog<object>.CreateNonModal("SeasonPassThemedReward", baseLayer: 4800); // IRewardScreenInfo
}
