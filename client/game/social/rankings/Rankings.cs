using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A fellowship's entry in the ranking of an adventure.</summary>
/// <param name="Rewards">What each member of the fellowship gets for this rank.</param>
public sealed record FellowshipAdventureRanking(int Rank, int Points, IGuildInfo Guild, IReadOnlyList<IReward> Rewards) : IRanking
{
    public FellowshipAdventureRanking(GuildEventRankingVO vo, IReadOnlyList<IReward> rewards)
        : this(vo.rank, vo.points, new GuildInfo(vo.guildInfo), rewards)
    {
    }
}

public sealed class GuildRanking(GuildRankingVO vo) : IRanking
{
    public int Rank => vo.rank;

    public int Points => vo.points;

    public int MembersCount => vo.member_count;

    public IGuildInfo GuildInfo { get; } = new GuildInfo(vo.guild_info);
}

public sealed class PlayerRanking(PlayerRankingVO vo) : IRanking
{
    public int Rank => vo.rank;

    public int Points => vo.points;

    public GuildPlayer Player { get; } = new(vo.player, vo.guildInfo is { } guild ? new GuildInfo(guild) : null);

    public IGuildInfo? GuildInfo => Player.GuildInfo;

    public bool IsInGuild => GuildInfo is not null;
}

/// <summary>A fellowship's rank and points in the spire event.</summary>
public sealed class SpireRankingList(GuildEventRankingVO vo) : IRanking
{
    public int Rank => vo.rank;

    public int Points => vo.points;

    public IGuildInfo Guild { get; } = new GuildInfo(vo.guildInfo);
}

public sealed class TournamentRanking(TournamentRankingVO vo) : IRanking
{
    public int Rank => vo.rank;

    public int Points => vo.points;

    /// <summary>The number of trophy goblets that the player has won in the tournament.</summary>
    public int Reward => vo.reward;

    public GuildPlayer Player { get; } = new(vo.player, vo.guildInfo is { } guild ? new GuildInfo(guild) : null);

    public IGuildInfo? GuildInfo => Player.GuildInfo;
}
