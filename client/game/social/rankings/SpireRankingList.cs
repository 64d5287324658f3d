using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A fellowship in the spire. The points are its orbs.</summary>
public sealed class SpireRankingList(GuildEventRankingVO vo) : IRanking
{
    public int Rank => vo.rank;

    public int Points => vo.points;

    public IGuildInfo Guild { get; } = new GuildInfo(vo.guildInfo);
}
