/*
 * Keeps the player's own rank for each ranking type and the latest search results in memory.
 * Writers see ICurrentRankModelSetter and readers ICurrentRankDataProvider; CurrentRankModel
 * implements both over the same fields. Setting a value raises no signal, so the writer has to
 * announce the change, as CurrentRankingManipulator does.
 */
namespace Tessary.Client.Game.Social.Rankings;

/// <summary>The player's own ranks, and the results of the last searches in rankings.</summary>
public interface ICurrentRankDataProvider
{
    IRanking? GetCurrentPlayerRank(RankingType type);

    bool HasRank(RankingType type);

    IReadOnlyList<GuildRanking> GetGuildSearchResult();

    IReadOnlyList<PlayerRanking> GetPlayerSearchResult();
}

public interface ICurrentRankModelSetter
{
    void SetRanking(RankingType type, IRanking? rank);

    void SetGuildSearchResult(IReadOnlyList<GuildRanking> guilds);

    void SetPlayerSearchResult(IReadOnlyList<PlayerRanking> players);
}

public sealed class CurrentRankModel : ICurrentRankDataProvider, ICurrentRankModelSetter
{
    private readonly Dictionary<RankingType, IRanking?> currentRanks = [];
    /// <summary>
    /// Starts empty rather than null, so readers can enumerate it before the first search.
    /// </summary>
    private IReadOnlyList<GuildRanking> guildSearchResults = [];
    private IReadOnlyList<PlayerRanking> playerSearchResults = [];

    /// <summary>
    /// Null has two sources: a type that was never set, and one that was stored as null.
    /// </summary>
    public IRanking? GetCurrentPlayerRank(RankingType type) => currentRanks.GetValueOrDefault(type);

    public bool HasRank(RankingType type) => GetCurrentPlayerRank(type) is not null;

    public IReadOnlyList<GuildRanking> GetGuildSearchResult() => guildSearchResults;

    public IReadOnlyList<PlayerRanking> GetPlayerSearchResult() => playerSearchResults;

    /// <summary>
    /// Replaces the former rank of this type. Storing null makes HasRank false again.
    /// </summary>
    public void SetRanking(RankingType type, IRanking? rank) => currentRanks[type] = rank;

    /// <summary>
    /// Keeps the given list itself and makes no copy, so the caller must not change it afterwards.
    /// </summary>
    public void SetGuildSearchResult(IReadOnlyList<GuildRanking> guilds) => guildSearchResults = guilds;

    public void SetPlayerSearchResult(IReadOnlyList<PlayerRanking> players) => playerSearchResults = players;
}
