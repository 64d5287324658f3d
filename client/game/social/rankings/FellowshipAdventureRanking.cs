using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A fellowship in an adventure.</summary>
/// <param name="Rewards">What it gets if the adventure ends like this.</param>
public sealed record FellowshipAdventureRanking(int Rank, int Points, IGuildInfo Guild, IReadOnlyList<IReward> Rewards) : IRanking
{
    public FellowshipAdventureRanking(GuildEventRankingVO vo, IReadOnlyList<IReward> rewards)
        : this(vo.rank, vo.points, new GuildInfo(vo.guildInfo), rewards)
    {
    }
}
