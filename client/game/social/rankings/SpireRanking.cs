/*
 * Builds a member's ranking entry from the server record, summing completed encounters over the
 * levels; null progress gives 0 points.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Rankings;

public sealed record SpireRanking(int Rank, int PlayerId, int GuildContribution, int Points) : ISpireRanking
{
    public SpireRanking(int rank, SpirePlayerRankingVO vo)
        : this(rank, vo.playerId, vo.guildContribution, vo.progress?.Sum(level => level.numCompletedEncounters) ?? 0)
    {
    }
}
