namespace Tessary.Client.Game.Social.Rankings;

public interface IRankingOverviewDataProvider
{
    IReadOnlyList<IRankingOverview> GetRankingOverviews();

    /// <summary>Translated; empty, and reported, for an unknown category.</summary>
    string GetNameForCategory(RankingOverviewCategory category);
}
