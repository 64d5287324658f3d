namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>One spirit, with all that it was offered.</summary>
public interface IDiplomacyFrame
{
    int Index { get; }

    /// <summary>The newest first.</summary>
    IReadOnlyList<IDiplomacyFrameHistoryEntry> History { get; }

    IDiplomacyFrameHistoryEntry? GetRecentHistoryEntry() => History.Count > 0 ? History[0] : null;
}
