/*
 * Represents a round that is still to come, tagged as Coming and backed by the server's object.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Rounds;

public sealed record ComingSpireRound(ComingSpireRoundVO Vo) : SpireRound(SpireRoundType.Coming, Vo)
{
    /// <summary>In seconds.</summary>
    public int ReappearsIn => Vo.reappearsIn;
}
