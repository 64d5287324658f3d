/*
 * Holds the data common to rounds. A derived record chooses the round type, because the server's
 * record supplies only the other three values.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire;

public abstract record SpireRound(SpireRoundType SpireRoundType, int Index, int Orbs, string Subtype) : ISpireRound
{
    protected SpireRound(SpireRoundType type, SpireRoundVO vo) : this(type, vo.index, vo.orbs, vo.subtype)
    {
    }
}
