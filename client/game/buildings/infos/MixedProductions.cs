using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Infos;

public static class MixedProductions
{
    /// <summary>
    /// Whether the building needs a row for each resource, because no single product can represent it. Where a building makes
    /// basic and sentient goods, the basic one represents both.
    /// </summary>
    public static bool NeedsRowPerResource(this IProductionDataProvider provider, ICityEntityProduction production) =>
        provider.IsProducingMixedResources(production) && !provider.IsProducingMixedGoodTypes(production);
}
