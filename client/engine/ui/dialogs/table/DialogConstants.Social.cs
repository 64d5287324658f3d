/*
 * Declares descriptors for fellowships, messages, rankings, neighbourly help, the shop, payments
 * and error popups. Fields that say Guild often use strings that say Fellowship, so the string has
 * to be read, not inferred from the field. Some error dialogs add DialogPriority.Error, set per
 * entry: a window may have it while its content does not. Optional arguments are passed by name,
 * since no entry supplies a group. As elsewhere in the class, an object payload has its expected
 * type only in the trailing note.
 */
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Engine.Ui.Dialogs;

// Fellowships, messages and the shop.
public static partial class DialogConstants
{
    /// <summary>
    /// The string starts with upper-case CRM, while the field and the skin entry
    /// CrmInterstitialScreen use Crm. Both windows note ICrmInterstitial, but this one passes no
    /// dynamic screen group.
    /// </summary>
    public static readonly Dialog<object> CrmInterstitial = Dialog<object>.CreateNonModal("CRMInterstitial"); // ICrmInterstitial
    public static readonly Dialog<object> CrmInterstitialContent =
        Dialog<object>.CreateNonModal("CRMInterstitial_content"); // ICrmInterstitial
    /// <summary>
    /// The current ranking uses the stem "FellowshipAdventureRanking". The last ranking, further
    /// down, uses "RankingFellowshipAdventure_content", the same words in another order, so the two
    /// strings are easy to swap by mistake.
    /// </summary>
    public static readonly Dialog CurrentFellowshipAdventureRanking = Dialog.CreateNonModal("FellowshipAdventureRanking");
    public static readonly Dialog CurrentFellowshipAdventureRankingContent =
        Dialog.CreateNonModal("FellowshipAdventureRanking_content");
    /// <summary>
    /// The base layer is 4000 here, not the 4800 used by the other windows that set one. Copying a
    /// neighbouring line would silently change that number.
    /// </summary>
    public static readonly Dialog FellowshipAdventureReward = Dialog.CreateNonModal("FellowshipAdventureReward", baseLayer: 4000);
    public static readonly Dialog FellowshipAdventureRewardContent = Dialog.CreateNonModal("FellowshipAdventureReward_content");
    public static readonly Dialog<object> FellowshipAdventureWaypoint =
        Dialog<object>.CreateNonModal("FellowshipAdventureWaypoint"); // IWaypoint
    public static readonly Dialog<object> FellowshipAdventureWaypointContent =
        Dialog<object>.CreateNonModal("FellowshipAdventureWaypoint_content"); // IWaypoint
    /// <summary>
    /// The payload is a GuildBanner by the note, for both window and content. The general edit pair
    /// below takes no payload.
    /// </summary>
    public static readonly Dialog<object> GuildBannerEditWindow =
        Dialog<object>.CreateNonModal("FellowshipBannerEdit"); // GuildBanner
    public static readonly Dialog<object> GuildBannerEditContent =
        Dialog<object>.CreateNonModal("FellowshipBannerEdit_content"); // GuildBanner
    public static readonly Dialog GuildEditWindow = Dialog.CreateNonModal("FellowshipEdit");
    public static readonly Dialog GuildEditWindowContent = Dialog.CreateNonModal("FellowshipEdit_content");
    /// <summary>
    /// A content entry without a window of the same stem here: there is "FellowshipMembers_content"
    /// but no "FellowshipMembers". The member list still needs an IGuild, while the perks content
    /// below takes nothing.
    /// </summary>
    public static readonly Dialog<object> GuildWindowMembers =
        Dialog<object>.CreateNonModal("FellowshipMembers_content"); // IGuild
    public static readonly Dialog GuildPerksWindowContent = Dialog.CreateNonModal("FellowshipPerks_content");
    public static readonly Dialog<object> GuildPlayerRequests =
        Dialog<object>.CreateNonModal("FellowshipPlayerRequests_content"); // IGuild
    public static readonly Dialog<object> GuildChangeMemberStatusWindow =
        Dialog<object>.CreateNonModal("FellowshipStatusChange"); // IGuildMember
    public static readonly Dialog GuildChangeMemberStatusWindowContent = Dialog.CreateNonModal("FellowshipStatusChange_content");
    public static readonly Dialog<object> GuildTeaserContent =
        Dialog<object>.CreateNonModal("FellowshipTeaser_content"); // BasePlayer
    /// <summary>
    /// The window expects an IGuildInfo, but its members and overview contents expect an IGuild. An
    /// object that serves for the window is not necessarily right for the contents, and the
    /// compiler will not report the difference.
    /// </summary>
    public static readonly Dialog<object> ForeignGuildWindow = Dialog<object>.CreateNonModal("ForeignFellowship"); // IGuildInfo
    public static readonly Dialog<object> ForeignGuildWindowMembers =
        Dialog<object>.CreateNonModal("ForeignFellowshipMembers_content"); // IGuild
    public static readonly Dialog<object> ForeignGuildWindowOverview =
        Dialog<object>.CreateNonModal("ForeignFellowshipOverview_content"); // IGuild
    public static readonly Dialog SpireArchiveConfirm = Dialog.CreateNonModal("FSPSpireArchiveConfirm");
    public static readonly Dialog SpireArchiveConfirmContent = Dialog.CreateNonModal("FSPSpireArchiveConfirm_content");
    public static readonly Dialog TournamentArchiveConfirm = Dialog.CreateNonModal("FSPTournamentArchiveConfirm");
    public static readonly Dialog TournamentArchiveConfirmContent = Dialog.CreateNonModal("FSPTournamentArchiveConfirm_content");
    /// <summary>
    /// The apply and invite dialogs keep Guild in their strings, "GuildApply" and "GuildInvite",
    /// unlike the edit, member and status dialogs that use Fellowship. A bulk rename by pattern
    /// would miss or break some of them.
    /// </summary>
    public static readonly Dialog ApplyToSuggestedGuildDialog = Dialog.CreateNonModal("GuildApply");
    public static readonly Dialog ApplyToSuggestedGuildDialogContent = Dialog.CreateNonModal("GuildApply_content");
    public static readonly Dialog<object> GuildWindowMemberInvite = Dialog<object>.CreateNonModal("GuildInvite"); // IGuild
    public static readonly Dialog<object> GuildWindowMemberInviteContent =
        Dialog<object>.CreateNonModal("GuildInvite_content"); // IGuild
    /// <summary>
    /// "InGameShop" is a separate dialog from "Shop", declared below as ShopWindow. This one takes
    /// no payload and uses the default layer, while ShopWindow takes a string and sits at 4800.
    /// </summary>
    public static readonly Dialog InGameOffers = Dialog.CreateNonModal("InGameShop");
    public static readonly Dialog InGameOffersContent = Dialog.CreateNonModal("InGameShop_content");
    public static readonly Dialog MessageAddRecipientWindow = Dialog.CreateNonModal("MessageAddRecipient", baseLayer: 4800);
    public static readonly Dialog MessageAddRecipientWindowContent = Dialog.CreateNonModal("MessageAddRecipient_content");
    /// <summary>
    /// The conversation pair needs an IConversation, while the create and overview contents and the
    /// Messages window take no payload.
    /// </summary>
    public static readonly Dialog<object> MessagesConversationWindow =
        Dialog<object>.CreateNonModal("MessageConversation"); // IConversation
    public static readonly Dialog<object> MessagesConversationContent =
        Dialog<object>.CreateNonModal("MessageConversation_content"); // IConversation
    public static readonly Dialog MessageCreateContent = Dialog.CreateNonModal("MessageCreate_content");
    public static readonly Dialog MessageOverviewContent = Dialog.CreateNonModal("MessageOverview_content");
    public static readonly Dialog MessagesWindow = Dialog.CreateNonModal("Messages");
    public static readonly Dialog MockupAdWindow = Dialog.CreateNonModal("MockupAdWindow", baseLayer: 4800);
    public static readonly Dialog MockupAdWindowContent = Dialog.CreateNonModal("MockupAdWindow_content");
    /// <summary>
    /// Window and content both pass 4800 here; the mock-up ad pair above sets it on the window
    /// only.
    /// </summary>
    public static readonly Dialog NewsWindow = Dialog.CreateNonModal("News", baseLayer: 4800);
    public static readonly Dialog NewsWindowContent = Dialog.CreateNonModal("News_content", baseLayer: 4800);
    public static readonly Dialog<object> NeighbourlyHelpChestReward =
        Dialog<object>.CreateModal("nHelpChestReward", baseLayer: 4800); // List<IReward>
    public static readonly Dialog<object> NeighbourlyHelpChestRewardContent =
        Dialog<object>.CreateModal("nHelpChestReward_content"); // List<IReward>
    /// <summary>
    /// The window needs an IOtherPlayerNHModel and its content is a plain Dialog. The strings use
    /// the short stem "nHelpOption", which does not contain the field's words.
    /// </summary>
    public static readonly Dialog<object> GiveNeighbourlyHelp =
        Dialog<object>.CreateNonModal("nHelpOption"); // IOtherPlayerNHModel
    public static readonly Dialog GiveNeighbourlyHelpContent = Dialog.CreateNonModal("nHelpOption_content");
    public static readonly Dialog NoGuildWindow = Dialog.CreateNonModal("NoFellowship");
    public static readonly Dialog<object> OtherPlayerInviteToGuildTeaserWindow =
        Dialog<object>.CreateNonModal("OtherPlayerInviteToFellowshipTeaserWindow"); // IBasePlayer
    public static readonly Dialog OwnGuildWindow = Dialog.CreateNonModal("OwnFellowship");
    public static readonly Dialog OwnGuildWindowOverview = Dialog.CreateNonModal("OwnFellowshipOverview_content");
    /// <summary>
    /// The payload is a checked string type on both entries, and both are modal. The string spells
    /// "Payin" with a small i, unlike PayIn in the field name.
    /// </summary>
    public static readonly Dialog<string> ChestPayInPopup = Dialog<string>.CreateModal("PayinPopup");
    public static readonly Dialog<string> ChestPayInPopupContent = Dialog<string>.CreateModal("PayinPopup_content");
    /// <summary>
    /// Priority is set by name because group and base layer are left at their defaults. Only the
    /// window is modal and has DialogPriority.Error; its content is non-modal, has no payload and
    /// uses the default priority.
    /// </summary>
    public static readonly Dialog<object> PaymentPurchaseErrorPopup =
        Dialog<object>.CreateModal("PaymentPurchaseError", priority: DialogPriority.Error); // PaymentError
    public static readonly Dialog PaymentPurchaseErrorPopupContent = Dialog.CreateNonModal("PaymentPurchaseError_content");
    /// <summary>
    /// Unlike the purchase error, window and content here match: both are modal, both have
    /// DialogPriority.Error and both note PaymentShopErrorPopupConfiguration.
    /// </summary>
    public static readonly Dialog<object> PaymentShopError =
        Dialog<object>.CreateModal("PaymentShopError", priority: DialogPriority.Error); // PaymentShopErrorPopupConfiguration
    public static readonly Dialog<object> PaymentShopErrorContent =
        Dialog<object>.CreateModal(
            "PaymentShopError_content", priority: DialogPriority.Error); // PaymentShopErrorPopupConfiguration
    /// <summary>
    /// The payload sits on the content and not on the window, the reverse of the purchase error
    /// pair. A caller therefore passes the ICashShopBrixProduct with PaymentSuccessPopupContent.
    /// </summary>
    public static readonly Dialog PaymentSuccessPopup = Dialog.CreateModal("PaymentSuccess");
    public static readonly Dialog<object> PaymentSuccessPopupContent =
        Dialog<object>.CreateNonModal("PaymentSuccess_content"); // ICashShopBrixProduct
    public static readonly Dialog PlayerPortraitSelection = Dialog.CreateNonModal("PlayerPortraitSelection");
    public static readonly Dialog PlayerPortraitSelectionContent = Dialog.CreateNonModal("PlayerPortraitSelection_content");
    public static readonly Dialog FellowshipAdventureQuestBoard =
        Dialog.CreateNonModal("QuestFellowshipAdventure", baseLayer: 4800);
    public static readonly Dialog FellowshipAdventureQuestBoardContent =
        Dialog.CreateNonModal("QuestFellowshipAdventure_content");
    /// <summary>
    /// One Ranking window and several content entries with their own stems, such as
    /// "RankingFellowship_content" and "RankingSpire_content". Only "Ranking_content" follows from
    /// the window's name by adding the suffix.
    /// </summary>
    public static readonly Dialog Ranking = Dialog.CreateNonModal("Ranking");
    public static readonly Dialog RankingContent = Dialog.CreateNonModal("Ranking_content");
    public static readonly Dialog RankingGuildContent = Dialog.CreateNonModal("RankingFellowship_content");
    public static readonly Dialog LastFellowshipAdventureRankingContent =
        Dialog.CreateNonModal("RankingFellowshipAdventure_content");
    public static readonly Dialog SpireRankingContent = Dialog.CreateNonModal("RankingSpire_content");
    public static readonly Dialog RankingTournamentContent = Dialog.CreateNonModal("RankingTournament_content");
    public static readonly Dialog<object> MessagesReportPlayerWindow =
        Dialog<object>.CreateModal("ReportPlayerPopup"); // IMessagePost
    public static readonly Dialog<object> MessagesReportPlayerContent =
        Dialog<object>.CreateModal("ReportPlayerPopup_content"); // IMessagePost
    /// <summary>
    /// The payload is typed as IError, so the compiler rejects anything else, unlike the object
    /// entries. The window is a modal error dialog; its content is non-modal with the default
    /// priority.
    /// </summary>
    public static readonly Dialog<IError> RetryPopup = Dialog<IError>.CreateModal("RetryPopup", priority: DialogPriority.Error);
    public static readonly Dialog RetryPopupContent = Dialog.CreateNonModal("RetryPopup_content");
    /// <summary>
    /// Both entries are modal with DialogPriority.Error and take no payload, so a caller has
    /// nothing to prepare before opening them.
    /// </summary>
    public static readonly Dialog ServerUpdateErrorPopup =
        Dialog.CreateModal("ServerUpdateErrorPopup", priority: DialogPriority.Error);
    public static readonly Dialog ServerUpdateErrorPopupContent =
        Dialog.CreateModal("ServerUpdateErrorPopup_content", priority: DialogPriority.Error);
    public static readonly Dialog<string> ShopWindow = Dialog<string>.CreateNonModal("Shop", baseLayer: 4800);
    public static readonly Dialog ShopContent = Dialog.CreateNonModal("Shop_content");
    /// <summary>
    /// The three Unlock contents replace nothing by name: they have their own strings beside the
    /// ranking contents, so the caller has to choose between the two fields.
    /// </summary>
    public static readonly Dialog UnlockFellowshipAdventuresForRankingContent =
        Dialog.CreateNonModal("UnlockFellowshipAdventuresForRanking_content");
    public static readonly Dialog UnlockSpireForRankingContent = Dialog.CreateNonModal("UnlockSpireForRanking_content");
    public static readonly Dialog UnlockTournamentsForRankingContent =
        Dialog.CreateNonModal("UnlockTournamentsForRanking_content");
    public static readonly Dialog TabVideoAdHobbyRoomContent = Dialog.CreateNonModal("VideoAdHobbyRoom_content");
    /// <summary>
    /// Both entries take a string, checked at compile time, and use the default layer and priority.
    /// </summary>
    public static readonly Dialog<string> WatchResearchKpVideoAd = Dialog<string>.CreateNonModal("WatchResearchKpVideoAd");
    public static readonly Dialog<string> WatchResearchKpVideoAdContent =
        Dialog<string>.CreateNonModal("WatchResearchKpVideoAd_content");
    /// <summary>
    /// Modal for both window and content, in contrast to the other fellowship adventure rankings
    /// above, which are non-modal and take no payload. The expected type is
    /// ContributorsRankingParam.
    /// </summary>
    public static readonly Dialog<object> WaypointRankingFellowshipAdventure =
        Dialog<object>.CreateModal("WaypointRankingFellowshipAdventure"); // ContributorsRankingParam
    public static readonly Dialog<object> WaypointRankingFellowshipAdventureContent =
        Dialog<object>.CreateModal("WaypointRankingFellowshipAdventure_content"); // ContributorsRankingParam
}
