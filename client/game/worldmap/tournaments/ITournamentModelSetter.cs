/*
 * Write side of the tournament state that ITournamentModelGetter reads back.
 */
using Tessary.Client.Game.Fellowships.Perks;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public interface ITournamentModelSetter
{
    bool DidShowTournamentEndDialog { get; set; }

    void UpdateTournamentPoints(int totalPoints);

    void UpdateUsedArchivePoints(int points);

    void UpdateTournamentProvincesOverview(ProvincesOverview overview);

    /// <summary>
    /// Null is allowed and stands for a player without a contribution entry.
    /// </summary>
    void UpdatePlayerOwnedContributor(ITournamentContributor? contributor);

    void UpdateTournamentOverview(TournamentOverview overview);

    void SetTotalTournamentProvinceUpgradeTime(int seconds);

    /// <summary>
    /// Stored by key, so GetAnimationPlayedEventId with the same key can tell which tournament was
    /// saved.
    /// </summary>
    void SaveAnimationPlayedEventId(string key, int tournamentEventId);

    void UpdateTournamentPointsArchive(SeasonalEventPointsArchive archive);
}
