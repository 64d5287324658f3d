/*
 * Adds the dialogs for rankings to the partial class DialogConstants. The fields are created once,
 * when the class is initialised, through Dialog.CreateNonModal. The string passed there is
 * independent of the field's name, so renaming a field does not change it.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog CurrentFellowshipAdventureRanking = Dialog.CreateNonModal("FellowshipAdventureRanking");
    public static readonly Dialog CurrentFellowshipAdventureRankingContent =
        Dialog.CreateNonModal("FellowshipAdventureRanking_content");
    public static readonly Dialog Ranking = Dialog.CreateNonModal("Ranking");
    public static readonly Dialog RankingContent = Dialog.CreateNonModal("Ranking_content");
    /// <summary>
    /// Field and string use different words here: Guild in the code, Fellowship in the string.
    /// </summary>
    public static readonly Dialog RankingGuildContent = Dialog.CreateNonModal("RankingFellowship_content");
    /// <summary>
    /// Easily confused with the content of the current adventure: this string starts with
    /// "RankingFellowshipAdventure", the other with "FellowshipAdventureRanking".
    /// </summary>
    public static readonly Dialog LastFellowshipAdventureRankingContent =
        Dialog.CreateNonModal("RankingFellowshipAdventure_content");
    public static readonly Dialog SpireRankingContent = Dialog.CreateNonModal("RankingSpire_content");
    public static readonly Dialog RankingTournamentContent = Dialog.CreateNonModal("RankingTournament_content");
    /// <summary>
    /// The three Unlock dialogs correspond to the three values of FeatureNeededForRanking.
    /// </summary>
    public static readonly Dialog UnlockFellowshipAdventuresForRankingContent =
        Dialog.CreateNonModal("UnlockFellowshipAdventuresForRanking_content");
    public static readonly Dialog UnlockSpireForRankingContent = Dialog.CreateNonModal("UnlockSpireForRanking_content");
    public static readonly Dialog UnlockTournamentsForRankingContent =
        Dialog.CreateNonModal("UnlockTournamentsForRanking_content");
    public static readonly Dialog RankingOverviewTooltip = Dialog.CreateNonModal("RankingOverviewTooltip");
}
