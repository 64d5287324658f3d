using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Infos;

public static class MixedProductions
{
    /// <summary>
    /// Whether the stats show a row for each resource that the building makes. If the building makes both basic and sentient
    /// goods, the stats show one row for each of these two kinds instead.
    /// </summary>
    public static bool NeedsRowPerResource(this IProductionDataProvider provider, ICityEntityProduction production) =>
        provider.IsProducingMixedResources(production) && !provider.IsProducingMixedGoodTypes(production);
}
