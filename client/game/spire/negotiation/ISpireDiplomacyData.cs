namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>A negotiation as the server last described it.</summary>
public interface ISpireDiplomacyData
{
    int PointId { get; }

    /// <summary>From 1.</summary>
    int CurrentTurn { get; }

    int TotalTurns { get; }

    /// <summary>One for each spirit, in their order.</summary>
    IReadOnlyList<IDiplomacyFrame> DiplomacyFrames { get; }

    DiplomacyState State { get; }

    int ExtraTurnPremiumCosts { get; }

    IDiplomacyFrame? GetFrame(int index) => DiplomacyFrames.ElementAtOrDefault(index);
}
