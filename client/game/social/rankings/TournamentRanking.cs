/*
 * Wraps a tournament ranking record for the list, building the player once on construction; the
 * guild is null for a player without a fellowship.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class TournamentRanking(TournamentRankingVO vo) : IRanking
{
    public int Rank => vo.rank;

    public int Points => vo.points;

    /// <summary>What the rank would bring.</summary>
    public int Reward => vo.reward;

    public GuildPlayer Player { get; } = new(vo.player, vo.guildInfo is { } guild ? new GuildInfo(guild) : null);

    public IGuildInfo? GuildInfo => Player.GuildInfo;
}
