/*
 * Presents a guild's ranking record as an IRanking. The numbers are read from the record on
 * access, while GuildInfo is built once on construction.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class GuildRanking(GuildRankingVO vo) : IRanking
{
    public int Rank => vo.rank;

    public int Points => vo.points;

    public int MembersCount => vo.member_count;

    public IGuildInfo GuildInfo { get; } = new GuildInfo(vo.guild_info);
}
