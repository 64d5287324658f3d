/*
 * Selects sentient goods and their production slot for the shared logic in
 * AbstractNonStandardProductionRow.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Production;

public sealed class SentientProductionRow : AbstractNonStandardProductionRow
{
    protected override ResourceSetId GoodsId => ResourceSetId.SENTIENT_GOODS;

    /// <summary>
    /// A production that makes ascended goods uses slot 1; any other uses slot 2.
    /// </summary>
    protected override int GetProductionSlotId(ICityEntityProduction production) =>
        ProductionDataProvider.IsProducingResourcesOfResourceSet(production, ResourceSetId.ASCENDED_GOODS) ? 1 : 2;
}
