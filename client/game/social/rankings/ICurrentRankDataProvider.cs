namespace Tessary.Client.Game.Social.Rankings;

/// <summary>The player's own ranks, and what the last searches have found.</summary>
public interface ICurrentRankDataProvider
{
    IRanking? GetCurrentPlayerRank(RankingType type);

    bool HasRank(RankingType type);

    IReadOnlyList<GuildRanking> GetGuildSearchResult();

    IReadOnlyList<PlayerRanking> GetPlayerSearchResult();
}
