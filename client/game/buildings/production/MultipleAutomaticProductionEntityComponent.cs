/*
 * Fills a resource container once during setup with the main resource of each further product.
 * IProductionDataProvider decides whether the building makes several products at once and which of
 * them count as further ones.
 */
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Shows the products that a building makes in addition to its main product.</summary>
public sealed class MultipleAutomaticProductionEntityComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly ResourceContainerView furtherProducts = null!;
    [Inject] private readonly IProductionDataProvider productionDataProvider = null!;
    [Inject] private readonly IResourceInfoFactory resourceInfos = null!;

    protected override void Init()
    {
        var production = CityEntity.CityEntityConfig.Production;
        // Other buildings get an empty list, so the container is still set, just with nothing in
        // it.
        var further = productionDataProvider.IsAutomaticMultiProduction(production)
            ? productionDataProvider.GetAdditionalMultiProductionProducts(production)
            : [];
        // OfType drops products without a main resource, whose value is null.
        var revenues = further.Select(product => product.RevenueResource).OfType<Resource>();
        furtherProducts.SetResourceInfos(resourceInfos.CreateResourceInfoListForResources(revenues));
    }
}
