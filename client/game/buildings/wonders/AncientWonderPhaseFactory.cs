/*
 * Converts the server's phase records into the client's runes or research phases, with the kind
 * chosen by the record's runtime type.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>
/// A negative receiverKpLimit becomes null, while 0 is kept as a real limit: -1 gives null, 0 gives
/// 0. Missing contributions become an empty list.
/// </summary>
public static class AncientWonderPhaseFactory
{
    /// <summary>Returns null if the record is missing or of an unknown type.</summary>
    public static IPhase? CreatePhase(AbstractPhaseVO? vo, IRewardVOConverter rewardConverter) => vo switch
    {
        RunesPhaseVO runes => new RunesPhase(
            runes.runesMask, runes.insertionCost, RunesResourceTypeConversion.GetResourceType(runes), runes.isFavourite),
        ResearchPhaseVO research => new ResearchPhase(
            research.requiredKnowledgePoints, research.investedKnowledgePoints,
            [.. (research.contributions ?? []).Select(row => new ResearchContribution(row, rewardConverter))],
            research.receiverKpLimit >= 0 ? research.receiverKpLimit : null,
            RunesResourceTypeConversion.GetResourceType(research), research.isFavourite),
        _ => null,
    };
}
