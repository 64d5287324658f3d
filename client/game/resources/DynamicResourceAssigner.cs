/*
 * Points the placeholder types at real goods, for each quality from 1 to 3 and each family of
 * goods. For each pair, Assign looks for a matching boosted relic, finds its good in the sorted
 * chain and hands out three goods from there on.
 */
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Game.Resources;

/// <summary>Some resource types are placeholders for goods. This class chooses the real goods by the player's relics.</summary>
public sealed class DynamicResourceAssigner(IResourceModelDataProvider resources, IRelicsModelDataProvider relics)
{
    private const int NUMBER_OF_GOODS_PER_QUALITY = 3, NUMBER_OF_QUALITIES = 3;

    private static readonly (ResourceSetId Set, string Prefix)[] Families =
    [
        (ResourceSetId.BASIC_GOODS, ResourceType.BoostedGood),
        (ResourceSetId.RELICS, ResourceType.BoostedRelic),
        (ResourceSetId.SENTIENT_GOODS, ResourceType.BoostedSentient),
        (ResourceSetId.ASCENDED_GOODS, ResourceType.BoostedAscended),
    ];

    /// <summary>
    /// Copied once at construction, so relics gained later do not count for this instance.
    /// </summary>
    private readonly List<Relic> boostedRelics = [.. relics.GetBoostProductionRelics()];

    public void AssignDynamicResources()
    {
        ErrorTracking.Log($"Setting the dynamic resources using the information from {boostedRelics.Count} boostedRelics");
        for (var quality = 1; quality <= NUMBER_OF_QUALITIES; quality++)
        {
            ErrorTracking.Log($"Retrieving boosted relic with quality {quality}");
            foreach (var (set, prefix) in Families)
                Assign(set, prefix, quality);
        }
    }

    private void Assign(ResourceSetId set, string prefix, int quality)
    {
        var category = ResourceConfiguration.GetResourceCategory(set);
        // Without a matching relic the placeholders of this family and quality keep what they had.
        if (boostedRelics.Find(relic => relic.Quality == quality && relic.ResourceCategory == category) is not { } relic)
        {
            ErrorTracking.Log($"No relic boosts {set.SetId}");
            return;
        }

        var chain = resources.GetResourcesByQualitySortedByChain(set, quality);
        // In the relic family the chain holds relics, so the relic's own type is sought there, not
        // its good.
        var place = chain.IndexOf((set == ResourceSetId.RELICS ? relic.RelicResourceType : relic.GoodResourceType)!);
        ErrorTracking.Log($"Relic {relic.Id} boosts {(place < 0 ? "nothing" : chain[place])} in {set.SetId}");
        // Wraps around the end: in a chain of 3 with place 2, the placeholders 0, 1 and 2 get the
        // goods at 2, 0 and 1. A place of -1 assigns nothing.
        for (var plus = 0; place >= 0 && plus < NUMBER_OF_GOODS_PER_QUALITY; plus++)
            ResourceType.Boosted(prefix, quality, plus).SetRealResourceType(chain[(place + plus) % chain.Count]);
    }
}
