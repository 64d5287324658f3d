/*
 * Declares the dialog descriptors for the world map, spire, tournaments, cauldron and season pass,
 * as one part of the static DialogConstants table. Callers pass a field to a command such as
 * OpenDialogCommand, together with a parameter if the descriptor is generic. Windows and their
 * contents are separate entries, and a content's string usually ends in "_content". Entries typed
 * Dialog<object> name the expected parameter type in a trailing comment, because the compiler
 * accepts any object there. The fields are initialized together with those of the other parts, in
 * an order C# leaves open between files, so no initializer may read a field of another part.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

// The world map, the spire, tournaments and the season pass.
public static partial class DialogConstants
{
    /// <summary>
    /// Window and content are both modal here, whereas the cauldron popups below pair a modal
    /// window with a non-modal content.
    /// </summary>
    public static readonly Dialog BuyAdditionalTurnPopup = Dialog.CreateModal("BuyAdditionalTurnPopup", baseLayer: 4800);
    public static readonly Dialog BuyAdditionalTurnPopupContent = Dialog.CreateModal("BuyAdditionalTurnPopup_content");
    /// <summary>
    /// The opener has to pass a CauldronPotionReadyPopupParam; a wrong type compiles and shows up
    /// only when the receiver casts it. The content entry below takes no parameter of its own.
    /// </summary>
    public static readonly Dialog<object> CauldronPotionReadyPopup =
        Dialog<object>.CreateModal("CauldronPotionReadyPopup", baseLayer: 4800); // CauldronPotionReadyPopupParam
    public static readonly Dialog CauldronPotionReadyPopupContent = Dialog.CreateNonModal("CauldronPotionReadyPopup_content");
    public static readonly Dialog CauldronTrophyGobletUsedPopup =
        Dialog.CreateModal("CauldronTrophyGobletUsedPopup", baseLayer: 4800);
    /// <summary>
    /// The field is spelled "Useed" but its string says "Used", so a text search for one does not
    /// find the other.
    /// </summary>
    public static readonly Dialog CauldronTrophyGobletUseedPopupContent =
        Dialog.CreateNonModal("CauldronTrophyGobletUsedPopup_content");
    public static readonly Dialog CauldronWindow = Dialog.CreateModal("CauldronWindow", baseLayer: 4800);
    /// <summary>
    /// One cauldron window has two contents, brewing and studying, and each is a descriptor of its
    /// own.
    /// </summary>
    public static readonly Dialog CauldronWindowBrewingContent = Dialog.CreateNonModal("CauldronWindowBrewing_content");
    public static readonly Dialog CauldronWindowStudyingContent = Dialog.CreateNonModal("CauldronWindowStudying_content");
    /// <summary>
    /// The string is the shorter "Diplomacy", not the field's name. Window and content both expect
    /// the ISpireEncounter, so a change of parameter type has to be made for both.
    /// </summary>
    public static readonly Dialog<object> DiplomacyScreen =
        Dialog<object>.CreateNonModal("Diplomacy", baseLayer: 4800); // ISpireEncounter
    public static readonly Dialog<object> DiplomacyScreenContent =
        Dialog<object>.CreateNonModal("Diplomacy_content"); // ISpireEncounter
    public static readonly Dialog DiplomacyLeavePopup = Dialog.CreateModal("DiplomacyLeavePopup", baseLayer: 4800);
    public static readonly Dialog DiplomacyLeavePopupContent = Dialog.CreateModal("DiplomacyLeavePopup_content");
    /// <summary>
    /// The string starts in lower case, unlike its neighbours; keep the case when searching or
    /// comparing. The window expects an IEncounter, while its content entry is declared without a
    /// parameter.
    /// </summary>
    public static readonly Dialog<object> WorldMapEncounter = Dialog<object>.CreateNonModal("encounter"); // IEncounter
    public static readonly Dialog WorldMapEncounterContent = Dialog.CreateNonModal("encounter_content");
    /// <summary>
    /// Field and string differ: search for "EncounterBattlePrep" to find other uses of this
    /// dialog's name.
    /// </summary>
    public static readonly Dialog<object> ArmyDeploymentWindow =
        Dialog<object>.CreateNonModal("EncounterBattlePrep", baseLayer: 4800); // IEncounter
    public static readonly Dialog<object> ArmyDeploymentWindowContent =
        Dialog<object>.CreateNonModal("EncounterBattlePrep_content"); // IEncounter
    /// <summary>
    /// Takes an IEncounterSetter, not the IEncounter that the deployment window above takes. Both
    /// are declared as object, so mixing them up still compiles.
    /// </summary>
    public static readonly Dialog<object> EncounterBattleResult =
        Dialog<object>.CreateNonModal("EncounterBattleResult", baseLayer: 4800); // IEncounterSetter
    public static readonly Dialog<object> EncounterBattleResultContent =
        Dialog<object>.CreateNonModal("EncounterBattleResult_content"); // IEncounterSetter
    public static readonly Dialog MagicAcademyCauldron_content = Dialog.CreateNonModal("MagicAcademyCauldron_content");
    /// <summary>
    /// This content and the scoutable one share the stem "ProvinceOverview", while the window's
    /// string below is the plural "ProvincesOverview", so it cannot be derived by cutting off the
    /// suffix.
    /// </summary>
    public static readonly Dialog ProvinceOverviewIncompleteContent = Dialog.CreateNonModal("ProvinceOverviewIncomplete_content");
    public static readonly Dialog ProvinceOverviewScoutableContent = Dialog.CreateNonModal("ProvinceOverviewScoutable_content");
    public static readonly Dialog ProvinceOverview = Dialog.CreateNonModal("ProvincesOverview");
    /// <summary>
    /// Not to be confused with ScoutingQuestLockedPopup at the end of the table, which has the
    /// string "WorldmapLimitScout".
    /// </summary>
    public static readonly Dialog ScoutingLockedPopup = Dialog.CreateNonModal("ScoutingLockedProv");
    public static readonly Dialog ScoutingLockedPopupContent = Dialog.CreateNonModal("ScoutingLockedProv_content");
    public static readonly Dialog SeasonPassQuestsOverview = Dialog.CreateNonModal("SeasonPassQuestsOverview", baseLayer: 4800);
    /// <summary>
    /// The season pass contents repeat the baseLayer of their windows, unlike the other contents in
    /// this part. Change the two values of a pair together if they are to stay equal.
    /// </summary>
    public static readonly Dialog SeasonPassQuestsOverviewContent =
        Dialog.CreateNonModal("SeasonPassQuestsOverview_content", baseLayer: 4800);
    public static readonly Dialog SeasonPassRewardsOverview = Dialog.CreateNonModal("SeasonPassRewardsOverview", baseLayer: 4800);
    public static readonly Dialog SeasonPassRewardsOverviewContent =
        Dialog.CreateNonModal("SeasonPassRewardsOverview_content", baseLayer: 4800);
    public static readonly Dialog<object> SpireEncounter = Dialog<object>.CreateNonModal("SpireEncounter"); // IEncounterSetter
    public static readonly Dialog<object> SpireEncounterContent =
        Dialog<object>.CreateNonModal("SpireEncounter_content"); // IEncounterSetter
    /// <summary>
    /// Expects a SpireEncounterRewardsOverviewData, whereas the encounter window before it takes an
    /// IEncounterSetter.
    /// </summary>
    public static readonly Dialog<object> SpireEncounterReward =
        Dialog<object>.CreateNonModal("SpireEncounterReward"); // SpireEncounterRewardsOverviewData
    public static readonly Dialog<object> SpireEncounterRewardContent =
        Dialog<object>.CreateNonModal("SpireEncounterReward_content"); // SpireEncounterRewardsOverviewData
    public static readonly Dialog SpireEnd = Dialog.CreateNonModal("SpireEnd");
    public static readonly Dialog SpireEndContent = Dialog.CreateNonModal("SpireEnd_content");
    /// <summary>
    /// Named an intro in code but "SpireStart" in its string; SpireEnd above is the matching
    /// closing dialog and takes no parameter.
    /// </summary>
    public static readonly Dialog<object> SpireEventIntro = Dialog<object>.CreateNonModal("SpireStart"); // ISeasonalEvent
    public static readonly Dialog<object> SpireEventIntroContent =
        Dialog<object>.CreateNonModal("SpireStart_content"); // ISeasonalEvent
    /// <summary>
    /// This is "Tournament", a window without a parameter. TournamentEncounter below is a different
    /// dialog and expects an IEncounter.
    /// </summary>
    public static readonly Dialog TournamentEncounterWindow = Dialog.CreateNonModal("Tournament");
    public static readonly Dialog TournamentBonusReached = Dialog.CreateModal("TournamentBonusReached");
    public static readonly Dialog TournamentBonusReachedContent = Dialog.CreateModal("TournamentBonusReached_content");
    public static readonly Dialog<object> TournamentEncounter =
        Dialog<object>.CreateNonModal("TournamentEncounter"); // IEncounter
    /// <summary>
    /// This string is all lower case, so it is not the window's string plus "_content" under a
    /// case-sensitive comparison.
    /// </summary>
    public static readonly Dialog<object> TournamentEncounterContent =
        Dialog<object>.CreateNonModal("tournamentencounter_content"); // IEncounter
    public static readonly Dialog<object> TournamentEnd = Dialog<object>.CreateNonModal("TournamentEnd"); // ISeasonalEvent
    public static readonly Dialog<object> TournamentEndContent =
        Dialog<object>.CreateNonModal("TournamentEnd_content"); // ISeasonalEvent
    /// <summary>
    /// Modal and without a parameter, unlike TournamentEnd above, which is non-modal and expects an
    /// ISeasonalEvent.
    /// </summary>
    public static readonly Dialog TournamentEndedReward = Dialog.CreateModal("TournamentEndedReward");
    public static readonly Dialog TournamentEndedRewardContent = Dialog.CreateModal("TournamentEndedReward_content");
    public static readonly Dialog TournamentProvinceOverviewEncounterContent =
        Dialog.CreateNonModal("TournamentProvinceOverview_content");
    /// <summary>
    /// The string speaks of a ranking where the field speaks of a result overview.
    /// </summary>
    public static readonly Dialog TournamentResultOverviewContent = Dialog.CreateModal("TournamentRanking_content");
    /// <summary>
    /// The three scouting windows differ in what they expect: an IScoutableProvince here, an
    /// IScoutData for WorldMapScoutAnother and nothing for WorldMapScoutingProgress. Their contents
    /// are declared without a parameter.
    /// </summary>
    public static readonly Dialog<object> WorldMapStartScouting =
        Dialog<object>.CreateNonModal("WMScoutConfirm"); // IScoutableProvince
    public static readonly Dialog WorldMapStartScoutingContent = Dialog.CreateNonModal("WMScoutConfirm_content");
    public static readonly Dialog<object> WorldMapScoutAnother = Dialog<object>.CreateNonModal("WMScoutOther"); // IScoutData
    public static readonly Dialog WorldMapScoutAnotherContent = Dialog.CreateNonModal("WMScoutOther_content");
    public static readonly Dialog WorldMapScoutingProgress = Dialog.CreateNonModal("WMScoutProgress");
    public static readonly Dialog WorldMapScoutingProgressContent = Dialog.CreateNonModal("WMScoutProgress_content");
    public static readonly Dialog<object> WorldMapTournamentProgress =
        Dialog<object>.CreateNonModal("WMTournamentProgress"); // ITournamentProvince
    public static readonly Dialog WorldMapTournamentProgressContent = Dialog.CreateNonModal("WMTournamentProgress_content");
    public static readonly Dialog ScoutingQuestLockedPopup = Dialog.CreateNonModal("WorldmapLimitScout");
    public static readonly Dialog ScoutingQuestLockedPopupContent = Dialog.CreateNonModal("WorldmapLimitScout_content");
}
