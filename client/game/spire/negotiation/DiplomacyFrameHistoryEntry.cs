/*
 * Turns one history record from the server into a typed answer, reading the result name through a
 * lookup table and the good's id through the resource types.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>A spirit's answer to the good that the player has offered.</summary>
public enum DiplomacyHistoryResult
{
    /// <summary>
    /// The order of these members is also a sprite index: the frame mediator casts the result to
    /// int to pick a background, so `SomebodyElseWants` takes entry 2. Reordering them would swap
    /// the backgrounds.
    /// </summary>
    Correct,
    NobodyWants,
    SomebodyElseWants,
}

public interface IDiplomacyFrameHistoryEntry
{
    DiplomacyHistoryResult Result { get; }

    ResourceType? UsedResource { get; }

    int Turn { get; }
}

public sealed record DiplomacyFrameHistoryEntry(DiplomacyHistoryResult Result, ResourceType? UsedResource, int Turn)
    : IDiplomacyFrameHistoryEntry
{
    private static readonly WireNames<DiplomacyHistoryResult> Results = new(
        "InvalidDiplomacyHistoryResult", DiplomacyHistoryResult.Correct,
        ("correct", DiplomacyHistoryResult.Correct), ("nobody", DiplomacyHistoryResult.NobodyWants),
        ("other", DiplomacyHistoryResult.SomebodyElseWants))
    {
        Complaint = "{0} is unknown to the client",
    };

    public DiplomacyFrameHistoryEntry(SpireDiplomacySlotHistoryVO vo)
        : this(Results.Read(vo.result), ResourceType.GetResourceTypeForString(vo.goodId), vo.turn)
    {
    }
}
