using Tessary.Client.Game.City.Production;

namespace Tessary.Client.Game.City.Windows.Infos;

public static class MixedProductions
{
    /// <summary>Whether no one product can stand for the building. Basic goods can stand for the sentient ones beside them.</summary>
    public static bool NeedsRowPerResource(this IProductionDataProvider provider, ICityEntityProduction production) =>
        provider.IsProducingMixedResources(production) && !provider.IsProducingMixedGoodTypes(production);
}
