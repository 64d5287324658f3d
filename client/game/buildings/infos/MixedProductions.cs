using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Infos;

public static class MixedProductions
{
    /// <summary>Whether no one product can stand for the building. A basic good can stand for sentient ones.</summary>
    public static bool NeedsRowPerResource(this IProductionDataProvider provider, ICityEntityProduction production) =>
        provider.IsProducingMixedResources(production) && !provider.IsProducingMixedGoodTypes(production);
}
