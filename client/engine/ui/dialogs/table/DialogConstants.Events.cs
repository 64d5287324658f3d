/*
 * Declares the window and content descriptors for timed events such as leagues, passes, challenges
 * and tournaments, along with a generic help dialog. None of these entries passes a group, so the
 * factory's default applies, and baseLayer is therefore given by name to skip that parameter. The
 * strings are the dialog names and in several places differ from the field names. Payload types
 * hidden behind object are stated only in the trailing notes.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

// Timed events.
public static partial class DialogConstants
{
    public static readonly Dialog<object> DailyExclusiveReRollConfirmationPopup =
        Dialog<object>.CreateModal("DailyExclusiveReRollConfirmationPopup"); // DailyExclusiveReRollConfirmationParam
    public static readonly Dialog<object> DailyExclusiveReRollConfirmationPopupContent =
        Dialog<object>.CreateModal("DailyExclusiveReRollConfirmationPopup_content"); // DailyExclusiveReRollConfirmationParam
    public static readonly Dialog EventLeaguesWindow = Dialog.CreateNonModal("EventLeagues", baseLayer: 4800);
    public static readonly Dialog EventLeaguesWindowContent = Dialog.CreateNonModal("EventLeagues_content");
    /// <summary>
    /// Intro fields use strings ending in Start, and this pair leaves baseLayer at its default, as
    /// do the challenge and tournament intros. The season pass intro is the exception below and
    /// passes 4800 for both window and content.
    /// </summary>
    public static readonly Dialog<object> FellowshipAdventureEventIntro =
        Dialog<object>.CreateNonModal("FellowshipAdventureStart"); // ISeasonalEvent
    public static readonly Dialog<object> FellowshipAdventureEventIntroContent =
        Dialog<object>.CreateNonModal("FellowshipAdventureStart_content"); // ISeasonalEvent
    /// <summary>
    /// Two descriptors share the string "Help_generic" and differ only in modality, so the caller
    /// picks the behaviour by picking the field. The payload is a real string type, which the
    /// compiler checks. Both content entries share "Help_generic_content" and take no payload.
    /// </summary>
    public static readonly Dialog<string> HelpGenericModal = Dialog<string>.CreateModal("Help_generic");
    public static readonly Dialog<string> HelpGeneric = Dialog<string>.CreateNonModal("Help_generic");
    public static readonly Dialog HelpGenericModalContent = Dialog.CreateModal("Help_generic_content");
    public static readonly Dialog HelpGenericContent = Dialog.CreateNonModal("Help_generic_content");
    public static readonly Dialog<object> EventLeaguesRewardWindow =
        Dialog<object>.CreateNonModal("RewardLeagues", baseLayer: 4800); // IEventLeagueEndReward
    public static readonly Dialog<object> EventLeaguesRewardWindowContent =
        Dialog<object>.CreateNonModal("RewardLeagues_content"); // IEventLeagueEndReward
    /// <summary>
    /// The buying reward expects OpenCurrencyEventRewardDialogParams, while RoyalPassReward below
    /// expects a List&lt;IReward&gt;. Both are object to the compiler, so mixing up the two fields
    /// would only show at run time.
    /// </summary>
    public static readonly Dialog<object> RoyalPassBuyingReward =
        Dialog<object>.CreateNonModal("RoyalPassBuyingReward", baseLayer: 4800); // OpenCurrencyEventRewardDialogParams
    public static readonly Dialog<object> RoyalPassBuyingRewardContent =
        Dialog<object>.CreateNonModal("RoyalPassBuyingReward_content"); // OpenCurrencyEventRewardDialogParams
    public static readonly Dialog RoyalPassOverview = Dialog.CreateNonModal("RoyalPassOverview", baseLayer: 4800);
    public static readonly Dialog RoyalPassOverviewContent = Dialog.CreateNonModal("RoyalPassOverview_content");
    public static readonly Dialog<object> RoyalPassReward =
        Dialog<object>.CreateNonModal("RoyalPassReward", baseLayer: 4800); // List<IReward>
    public static readonly Dialog<object> RoyalPassRewardContent =
        Dialog<object>.CreateNonModal("RoyalPassReward_content"); // List<IReward>
    public static readonly Dialog<object> SeasonPassBuyingReward =
        Dialog<object>.CreateNonModal("SeasonPassBuyingReward", baseLayer: 4800); // OpenCurrencyEventRewardDialogParams
    public static readonly Dialog<object> SeasonPassBuyingRewardContent =
        Dialog<object>.CreateNonModal("SeasonPassBuyingReward_content"); // OpenCurrencyEventRewardDialogParams
    /// <summary>
    /// Window and content both pass 4800 here, whereas the other pairs in this partial that set
    /// baseLayer do so on the window alone. Keep the two numbers in step when changing one.
    /// </summary>
    public static readonly Dialog<object> SeasonPassEventIntro =
        Dialog<object>.CreateNonModal("SeasonPassStart", baseLayer: 4800); // ISeasonalEvent
    public static readonly Dialog<object> SeasonPassEventIntroContent =
        Dialog<object>.CreateNonModal("SeasonPassStart_content", baseLayer: 4800); // ISeasonalEvent
    /// <summary>
    /// The challenge fields map to strings that begin with Threshold: "ThresholdEvent" for the
    /// overview and "ThresholdStart" for the intro. Searching for the field name will not find the
    /// dialog name.
    /// </summary>
    public static readonly Dialog ChallengeEventOverview = Dialog.CreateNonModal("ThresholdEvent");
    public static readonly Dialog ChallengeEventOverviewContent = Dialog.CreateNonModal("ThresholdEvent_content");
    public static readonly Dialog<object> ChallengeEventIntro = Dialog<object>.CreateNonModal("ThresholdStart"); // ISeasonalEvent
    public static readonly Dialog<object> ChallengeEventIntroContent =
        Dialog<object>.CreateNonModal("ThresholdStart_content"); // ISeasonalEvent
    /// <summary>
    /// The window is modal and its content non-modal. TileAmuniReward notes the same payload type
    /// but carries a skin group, which this entry does not pass.
    /// </summary>
    public static readonly Dialog<object> TileEventReward =
        Dialog<object>.CreateModal("TileEventReward", baseLayer: 4800); // TileEventRewardDialogParams
    public static readonly Dialog<object> TileEventRewardContent =
        Dialog<object>.CreateNonModal("TileEventReward_content"); // TileEventRewardDialogParams
    public static readonly Dialog<object> TournamentEventIntro =
        Dialog<object>.CreateNonModal("TournamentStart"); // ISeasonalEvent
    public static readonly Dialog<object> TournamentEventIntroContent =
        Dialog<object>.CreateNonModal("TournamentStart_content"); // ISeasonalEvent
}
