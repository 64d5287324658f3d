using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed record SpireDiplomacyData(
    int PointId, int CurrentTurn, int TotalTurns, IReadOnlyList<IDiplomacyFrame> DiplomacyFrames, DiplomacyState State,
    int ExtraTurnPremiumCosts) : ISpireDiplomacyData
{
    private static readonly WireNames<DiplomacyState> States = new(
        "InvalidDiplomacyState", DiplomacyState.Won,
        ("in_progress", DiplomacyState.InProgress), ("won", DiplomacyState.Won), ("lost", DiplomacyState.Lost));

    public SpireDiplomacyData(SpireDiplomacyVO vo) : this(
        vo.pointId, vo.turn, vo.totalTurns,
        [.. (vo.slots ?? []).OrderBy(slot => slot.slot).Select(slot => new DiplomacyFrame(slot))], States.Read(vo.state), vo.costsExtraTurn)
    {
    }
}
