/*
 * Points the inherited production row at SENTIENT_GOODS and chooses the production slot it uses.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Production;

public sealed class SentientProductionRow : AbstractNonStandardProductionRow
{
    protected override ResourceSetId GoodsId => ResourceSetId.SENTIENT_GOODS;

    /// <summary>
    /// The slot is 1 if the production also makes ascended goods, otherwise 2.
    /// </summary>
    protected override int GetProductionSlotId(ICityEntityProduction production) =>
        ProductionDataProvider.IsProducingResourcesOfResourceSet(production, ResourceSetId.ASCENDED_GOODS) ? 1 : 2;
}
