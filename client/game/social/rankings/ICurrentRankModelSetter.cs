/*
 * Lets writers replace own ranks and search results; a null rank means unranked.
 */
namespace Tessary.Client.Game.Social.Rankings;

public interface ICurrentRankModelSetter
{
    void SetRanking(RankingType type, IRanking? rank);

    void SetGuildSearchResult(IReadOnlyList<GuildRanking> guilds);

    void SetPlayerSearchResult(IReadOnlyList<PlayerRanking> players);
}
