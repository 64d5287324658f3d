using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.SidePanels;

public sealed class GoodsOverviewContentMediator : AbstractHUDGoodsOverviewContentMediator
{
    private const int GoodsPerGroup = 3;

    protected override void UpdateGoods()
    {
        DisplayGoods(
            GoodsInfos.GetGoodsInfosForResourceSet(ResourceSetId.BASIC_GOODS), this._("Standard Goods"), "standard_goods",
            GoodsPerGroup);
        DisplayGoods(
            GoodsInfos.GetUnlockedSentientGoodsInfo(), this._("Sentient Goods"), "sentient_goods", GoodsPerGroup);
        DisplayGoods(
            GoodsInfos.GetUnlockedAscendedGoodsInfo(), this._("Ascended Goods"), "ascended_goods", GoodsPerGroup);
    }
}
