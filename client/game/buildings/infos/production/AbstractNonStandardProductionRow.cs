/*
 * Adapts the default production row to goods made beside the basic ones. A subclass names the
 * resource set, and GetProduct finds the product only if the building produces that set.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Production;

/// <summary>A row for the sentient or ascended goods that a manufactory makes in addition to its basic goods.</summary>
public abstract class AbstractNonStandardProductionRow : DefaultProductionRow
{
    protected abstract ResourceSetId GoodsId { get; }

    /// <summary>
    /// Buildings with a row per resource are left out here, whatever this row's own product is.
    /// </summary>
    public override bool ShouldBeShown() =>
        !CurrentLevelEntityConfig.Production.HasPolicy(ProductionPolicy.NONE)
        && !ProductionDataProvider.NeedsRowPerResource(CurrentLevelEntityConfig.Production)
        && base.ShouldBeShown();

    /// <summary>
    /// Index 2 is the third product; with fewer products, GetProduct returns null.
    /// </summary>
    protected virtual int GetProductionSlotId(ICityEntityProduction production) => 2;

    protected override IEntityProduct? GetProduct(ICityEntityConfig config) =>
        ProductionDataProvider.IsProducingResourcesOfResourceSet(config.Production, GoodsId)
            ? config.Production.Products.ElementAtOrDefault(GetProductionSlotId(config.Production))
            : null;

    protected override string FormatYield(int amount, int seconds, ICityEntityConfig config) =>
        FormatManual(amount, seconds, config);
}
