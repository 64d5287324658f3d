/*
 * Lists discovered, crafting and settlement resources in three categories. The base class calls
 * UpdateGoods when the panel expands and when resources, caps or technologies change while it is
 * expanded.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public sealed class ResourcesOverviewContentMediator : AbstractHUDGoodsOverviewContentMediator
{
    protected override void UpdateGoods()
    {
        DisplayGoods(
            GoodsInfos.GetOtherResourcesForCurrentProgress(), this._("Discovered Resources"), "other_resources", 0);
        DisplayGoods(GoodsInfos.GetCraftingResourcesForHUD(), this._("Crafting Resources"), "crafting_resources", 0);
        DisplayGoods(
            GoodsInfos.GetSettlementResourcesForCurrentProgress(), this._("Settlement Resources"), "settlement_resources", 0);
    }
}
