/*
 * Turns the server's slot record into one spirit's index and answers, newest turn first; a null
 * history becomes an empty list.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed record DiplomacyFrame(int Index, IReadOnlyList<IDiplomacyFrameHistoryEntry> History) : IDiplomacyFrame
{
    public DiplomacyFrame(SpireDiplomacySlotVO vo) : this(
        vo.slot,
        [.. (vo.history ?? []).OrderByDescending(entry => entry.turn).Select(entry => new DiplomacyFrameHistoryEntry(entry))])
    {
    }
}
