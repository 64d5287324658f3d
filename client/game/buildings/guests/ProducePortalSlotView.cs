/*
 * Adapts the shared slot view to portal products: research decides whether one is unlocked, and
 * its resource costs decide whether it is affordable.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Requirements;

namespace Tessary.Client.Game.Buildings.Guests;

/// <summary>A product that a guest race brings through its portal. The player cannot choose the amount.</summary>
public sealed class ProducePortalSlotView : BaseProductionSlotView
{
    [Inject] private readonly IProductSpriteResolver sprites = null!;
    [Inject] private readonly ICityResearchDataProvider research = null!;

    public override bool IsProductionPossible => research.IsPortalProductionUnlocked(Product);

    public override bool HasEnoughResources => Resources.HasEnoughResourcesFor(Product.GetResourceCosts());

    /// <summary>
    /// Taken from the product's own revenue, or 0 if it has none.
    /// </summary>
    public override int ProducibleAmount => Product.RevenueResource?.Value ?? 0;

    /// <summary>
    /// Checks the argument instead of reading IsProductionPossible, which depends on Product and
    /// could still refer to the previous product before SetProductConfig has run.
    /// </summary>
    public override void SetProduct(IEntityProduct product) => SetProductConfig(
        product, product.Name, sprites.GetSpriteForProduct(product), research.IsPortalProductionUnlocked(product));

    protected override QueueProductionSlotTooltipParameter GetTooltipParam(ICityEntity producer) =>
        TooltipParameters.CreateQueueProductionSlotTooltipParameter(producer, Product);
}
