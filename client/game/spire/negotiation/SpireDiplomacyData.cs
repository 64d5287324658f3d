using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>One spirit in a negotiation, with all offers that the player has made to it.</summary>
public interface IDiplomacyFrame
{
    int Index { get; }

    /// <summary>The offers and the spirit's answers, starting with the newest.</summary>
    IReadOnlyList<IDiplomacyFrameHistoryEntry> History { get; }

    IDiplomacyFrameHistoryEntry? GetRecentHistoryEntry() => History.Count > 0 ? History[0] : null;
}

public sealed record DiplomacyFrame(int Index, IReadOnlyList<IDiplomacyFrameHistoryEntry> History) : IDiplomacyFrame
{
    public DiplomacyFrame(SpireDiplomacySlotVO vo) : this(
        vo.slot,
        [.. (vo.history ?? []).OrderByDescending(entry => entry.turn).Select(entry => new DiplomacyFrameHistoryEntry(entry))])
    {
    }
}

public enum DiplomacyState
{
    InProgress,
    Won,
    Lost,
}

/// <summary>A negotiation as the server last described it.</summary>
public interface ISpireDiplomacyData
{
    int PointId { get; }

    /// <summary>The first turn has number 1.</summary>
    int CurrentTurn { get; }

    int TotalTurns { get; }

    /// <summary>One entry for each spirit that the player negotiates with, sorted by index.</summary>
    IReadOnlyList<IDiplomacyFrame> DiplomacyFrames { get; }

    DiplomacyState State { get; }

    int ExtraTurnPremiumCosts { get; }

    IDiplomacyFrame? GetFrame(int index) => DiplomacyFrames.ElementAtOrDefault(index);
}

public sealed record SpireDiplomacyData(
    int PointId, int CurrentTurn, int TotalTurns, IReadOnlyList<IDiplomacyFrame> DiplomacyFrames, DiplomacyState State,
    int ExtraTurnPremiumCosts) : ISpireDiplomacyData
{
    private static readonly WireNames<DiplomacyState> States = new(
        "InvalidDiplomacyState", DiplomacyState.Won,
        ("in_progress", DiplomacyState.InProgress), ("won", DiplomacyState.Won), ("lost", DiplomacyState.Lost))
    {
        Complaint = "{0} is unknown to the client",
    };

    public SpireDiplomacyData(SpireDiplomacyVO vo) : this(
        vo.pointId, vo.turn, vo.totalTurns,
        [.. (vo.slots ?? []).OrderBy(slot => slot.slot).Select(slot => new DiplomacyFrame(slot))], States.Read(vo.state),
        vo.costsExtraTurn)
    {
    }
}
