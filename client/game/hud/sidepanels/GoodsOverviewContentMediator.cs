/*
 * Lists standard, sentient and ascended goods in three categories, in groups of three, with a
 * space above them. The base class decides when UpdateGoods runs; this class only adds the space
 * and chooses the goods.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.SidePanels;

public sealed class GoodsOverviewContentMediator : AbstractHUDGoodsOverviewContentMediator
{
    private const int GoodsPerGroup = 3;
    private const float SpaceAbove = 50;

    public override void OnWillExpand(SidePanelContentId contentId)
    {
        // The panel also calls this method when it changes to another content, while the space is already there.
        if (!IsExpanded)
            AddSpace(SpaceAbove);
        // Must come after the check and the space, because it sets IsExpanded to true and adds the
        // goods.
        base.OnWillExpand(contentId);
    }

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
