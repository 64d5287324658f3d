/*
 * Represents rounds that are over, with figures read from the server's object.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Spire.Rounds;

public record EndedSpireRound(EndedSpireRoundVO Vo, SpireRoundType Type = SpireRoundType.Ended) : SpireRound(Type, Vo)
{
    public int ArchivePoints => Vo.archivePoints;

    public int NumParticipants => Vo.numParticipants;

    public int TotalParticipants => Vo.totalParticipants;
}

/// <summary>
/// Inherits from EndedSpireRound, but its type Last keeps it out of GetEndedSpireRounds, which
/// filters by type first.
/// </summary>
public sealed record LastSpireRound(LastSpireRoundVO Round, IReadOnlyList<IReward> Rewards)
    : EndedSpireRound(Round, SpireRoundType.Last);
