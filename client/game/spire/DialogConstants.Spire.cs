/*
 * Declares the dialogs of the spire, its diplomacy and its rewards as part of the shared
 * DialogConstants class. Most come in pairs: an outer dialog and one with the same name plus
 * "_content", which agree in modality and parameter type. A typed Dialog fixes the parameter that
 * the dialog is opened with. The strings are the dialogs' names and can differ from the field
 * names, so renaming a field must leave its string alone.
 */
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// Only the outer dialog of a pair sets baseLayer; the content dialog leaves it at the default.
    /// </summary>
    public static readonly Dialog BuyAdditionalTurnPopup = Dialog.CreateModal("BuyAdditionalTurnPopup", baseLayer: 4800);
    public static readonly Dialog BuyAdditionalTurnPopupContent = Dialog.CreateModal("BuyAdditionalTurnPopup_content");
    /// <summary>
    /// Both halves take the encounter, so a change of the parameter type has to be made in the two
    /// of them.
    /// </summary>
    public static readonly Dialog<ISpireEncounter> DiplomacyScreen =
        Dialog<ISpireEncounter>.CreateNonModal("Diplomacy", baseLayer: 4800);
    public static readonly Dialog<ISpireEncounter> DiplomacyScreenContent =
        Dialog<ISpireEncounter>.CreateNonModal("Diplomacy_content");
    public static readonly Dialog DiplomacyLeavePopup = Dialog.CreateModal("DiplomacyLeavePopup", baseLayer: 4800);
    public static readonly Dialog DiplomacyLeavePopupContent = Dialog.CreateModal("DiplomacyLeavePopup_content");
    public static readonly Dialog<ISpireEncounter> SpireEncounter = Dialog<ISpireEncounter>.CreateNonModal("SpireEncounter");
    public static readonly Dialog<ISpireEncounter> SpireEncounterContent =
        Dialog<ISpireEncounter>.CreateNonModal("SpireEncounter_content");
    public static readonly Dialog<SpireEncounterRewardsOverviewData> SpireEncounterReward =
        Dialog<SpireEncounterRewardsOverviewData>.CreateNonModal("SpireEncounterReward");
    public static readonly Dialog<SpireEncounterRewardsOverviewData> SpireEncounterRewardContent =
        Dialog<SpireEncounterRewardsOverviewData>.CreateNonModal("SpireEncounterReward_content");
    public static readonly Dialog SpireEnd = Dialog.CreateNonModal("SpireEnd");
    public static readonly Dialog SpireEndContent = Dialog.CreateNonModal("SpireEnd_content");
    /// <summary>
    /// The name is "SpireStart" here and "SpireStart_content" below, unlike the fields.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> SpireEventIntro = Dialog<ISeasonalEvent>.CreateNonModal("SpireStart");
    public static readonly Dialog<ISeasonalEvent> SpireEventIntroContent =
        Dialog<ISeasonalEvent>.CreateNonModal("SpireStart_content");
    /// <summary>
    /// Has no outer partner in this group, only the content dialog.
    /// </summary>
    public static readonly Dialog SpireContributorsTabContent = Dialog.CreateNonModal("SpireContributorsTab_content");
    public static readonly Dialog SpireArchiveConfirm = Dialog.CreateNonModal("FSPSpireArchiveConfirm");
    public static readonly Dialog SpireArchiveConfirmContent = Dialog.CreateNonModal("FSPSpireArchiveConfirm_content");
    /// <summary>
    /// Stands alone and is untyped; the CrystalRewardTooltip class adds the type of the parameter.
    /// </summary>
    public static readonly Dialog CrystalRewardTooltip = Dialog.CreateNonModal("CrystalRewardTooltip");
    public static readonly Dialog<DiplomacyOptionsTooltip.Parameter> DiplomacyOptions =
        Dialog<DiplomacyOptionsTooltip.Parameter>.CreateNonModal("DiplomacyOptionsTooltip");
}
