using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Infos;

public static class MixedProductions
{
    /// <summary>Whether the building's stats show one row for each resource that the building makes.</summary>
    public static bool NeedsRowPerResource(this IProductionDataProvider provider, ICityEntityProduction production) =>
        provider.IsProducingMixedResources(production) && !provider.IsProducingMixedGoodTypes(production);
}
