/*
 * Declares the dialogs around battles: encounters, army deployment, results, tooltips and the
 * retreat notice. Most come as a pair of a window and its content, each with its own key. The type
 * argument is the parameter that a dialog is opened with.
 */
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<IEncounter> WorldMapEncounter = Dialog<IEncounter>.CreateNonModal("encounter");
    public static readonly Dialog WorldMapEncounterContent = Dialog.CreateNonModal("encounter_content");
    /// <summary>
    /// Uses the same base layer as EncounterBattleResult, while the content dialogs set none.
    /// </summary>
    public static readonly Dialog<IEncounter> ArmyDeploymentWindow =
        Dialog<IEncounter>.CreateNonModal("EncounterBattlePrep", baseLayer: 4800);
    public static readonly Dialog<IEncounter> ArmyDeploymentWindowContent =
        Dialog<IEncounter>.CreateNonModal("EncounterBattlePrep_content");
    public static readonly Dialog<IEncounterSetter> EncounterBattleResult =
        Dialog<IEncounterSetter>.CreateNonModal("EncounterBattleResult", baseLayer: 4800);
    public static readonly Dialog<IEncounterSetter> EncounterBattleResultContent =
        Dialog<IEncounterSetter>.CreateNonModal("EncounterBattleResult_content");
    public static readonly Dialog<IEncounter> TournamentEncounter = Dialog<IEncounter>.CreateNonModal("TournamentEncounter");
    /// <summary>
    /// The key is in lower case, unlike that of its window, so it cannot be formed by appending a
    /// suffix.
    /// </summary>
    public static readonly Dialog<IEncounter> TournamentEncounterContent =
        Dialog<IEncounter>.CreateNonModal("tournamentencounter_content");
    public static readonly Dialog BattleDifficultyTooltip = Dialog.CreateNonModal("BattleDifficultyTooltip");
    public static readonly Dialog UnitInfoTooltip = Dialog.CreateNonModal("BattleUnitInfoTooltip");
    /// <summary>
    /// Opened by RunningActivitiesController after a retreat that it ordered itself.
    /// </summary>
    public static readonly Dialog RetreatUnfinishedBattlePopup = Dialog.CreateNonModal("battle-abandon");
    public static readonly Dialog RetreatUnfinishedBattlePopupContent = Dialog.CreateNonModal("battle-abandon_content");
}
