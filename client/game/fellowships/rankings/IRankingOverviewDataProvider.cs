namespace Tessary.Client.Game.Fellowships.Rankings;

public interface IRankingOverviewDataProvider
{
    IReadOnlyList<IRankingOverview> GetRankingOverviews();

    /// <summary>Translated; empty, and reported, for an unknown category.</summary>
    string GetNameForCategory(RankingOverviewCategory category);
}
