namespace Tessary.Client.Game.WorldMap.Tournaments;

public interface ITournamentProvinceOverviewDataProvider
{
    TournamentProvinceState GetTournamentProvinceState(ProvinceProgress progress);

    bool HasContributionData();

    /// <summary>A new list, the best first. What was spent from the archive has a row of its own.</summary>
    List<ITournamentContributor> GetTournamentContributorsWithArchive();

    int GetOwnTournamentPoints();

    bool HasOverviewData();
}
