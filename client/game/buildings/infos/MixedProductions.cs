using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Infos;

public static class MixedProductions
{
    /// <summary>
    /// Whether the stats show a separate row for each resource that the building makes. This is not the case if the building
    /// makes both basic and sentient goods. The sentient goods then have a row of their own.
    /// </summary>
    public static bool NeedsRowPerResource(this IProductionDataProvider provider, ICityEntityProduction production) =>
        provider.IsProducingMixedResources(production) && !provider.IsProducingMixedGoodTypes(production);
}
