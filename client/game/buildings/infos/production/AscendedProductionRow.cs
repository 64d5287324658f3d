/*
 * Selects ascended goods for the inherited row, which takes the product at index 2.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Production;

public sealed class AscendedProductionRow : AbstractNonStandardProductionRow
{
    protected override ResourceSetId GoodsId => ResourceSetId.ASCENDED_GOODS;
}
