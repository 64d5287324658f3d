/*
 * Points the inherited non-standard production row at the ASCENDED_GOODS resource set.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Production;

public sealed class AscendedProductionRow : AbstractNonStandardProductionRow
{
    protected override ResourceSetId GoodsId => ResourceSetId.ASCENDED_GOODS;
}
