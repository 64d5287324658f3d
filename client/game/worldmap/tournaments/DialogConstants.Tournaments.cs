/*
 * Holds the dialog handles for tournaments: windows, window contents and tooltips. Where a window
 * and its content are both declared here, the content's string is the window's string plus
 * "_content", and the two are created alike, both modal or both non-modal. Handles of type
 * Dialog<ISeasonalEvent> are tied to a seasonal event, the others to no parameter type.
 */
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog TournamentEncounterWindow = Dialog.CreateNonModal("Tournament");
    public static readonly Dialog TournamentBonusReached = Dialog.CreateModal("TournamentBonusReached");
    public static readonly Dialog TournamentBonusReachedContent = Dialog.CreateModal("TournamentBonusReached_content");
    public static readonly Dialog<ISeasonalEvent> TournamentEnd = Dialog<ISeasonalEvent>.CreateNonModal("TournamentEnd");
    public static readonly Dialog<ISeasonalEvent> TournamentEndContent =
        Dialog<ISeasonalEvent>.CreateNonModal("TournamentEnd_content");
    public static readonly Dialog TournamentEndedReward = Dialog.CreateModal("TournamentEndedReward");
    public static readonly Dialog TournamentEndedRewardContent = Dialog.CreateModal("TournamentEndedReward_content");
    /// <summary>
    /// Only a content is declared here for this overview, as for the ranking and its rewards below.
    /// </summary>
    public static readonly Dialog TournamentProvinceOverviewEncounterContent =
        Dialog.CreateNonModal("TournamentProvinceOverview_content");
    /// <summary>
    /// The string differs from the field's name: it is "TournamentRanking", not
    /// "TournamentResultOverview", so search for both when renaming.
    /// </summary>
    public static readonly Dialog TournamentResultOverviewContent = Dialog.CreateModal("TournamentRanking_content");
    public static readonly Dialog TournamentRewardOverviewContent = Dialog.CreateModal("TournamentRankingReward_content");
    /// <summary>
    /// The intro goes by "TournamentStart" in its string.
    /// </summary>
    public static readonly Dialog<ISeasonalEvent> TournamentEventIntro = Dialog<ISeasonalEvent>.CreateNonModal("TournamentStart");
    public static readonly Dialog<ISeasonalEvent> TournamentEventIntroContent =
        Dialog<ISeasonalEvent>.CreateNonModal("TournamentStart_content");
    public static readonly Dialog TournamentArchiveConfirm = Dialog.CreateNonModal("FSPTournamentArchiveConfirm");
    public static readonly Dialog TournamentArchiveConfirmContent = Dialog.CreateNonModal("FSPTournamentArchiveConfirm_content");
    public static readonly Dialog TournamentPointsTooltip = Dialog.CreateNonModal("TournamentPointsTooltip");
    public static readonly Dialog TournamentRankingPointsTooltip = Dialog.CreateNonModal("TournamentRankingPointsTooltip");
    /// <summary>
    /// TournamentChestRewardsTooltip passes this handle to its base class.
    /// </summary>
    public static readonly Dialog TournamentChestTooltip = Dialog.CreateNonModal("TournamentsChestTooltip");
}
