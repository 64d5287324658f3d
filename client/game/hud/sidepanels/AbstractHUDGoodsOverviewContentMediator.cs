/*
 * Keeps a goods list up to date while its panel is expanded. OnWillExpand fills the list through
 * UpdateGoods, in which a subclass calls DisplayGoods for each of its categories, and
 * OnDidCollapse empties it. In between, changed resources, changed caps and unlocked technologies
 * run UpdateGoods again.
 */
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Goods;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>Lists goods by category in a side panel. The list only exists while the panel is expanded.</summary>
public abstract class AbstractHUDGoodsOverviewContentMediator : AbstractSidePanelContent
{
    [Wired] private readonly GoodsOverviewView goodsOverviewView = null!;

    [field: Inject] protected IGoodsInfoDataProvider GoodsInfos { get; private set; } = null!;

    public override void OnWillExpand(SidePanelContentId contentId)
    {
        base.OnWillExpand(contentId);
        UpdateGoods();
    }

    public override void OnDidCollapse(SidePanelContentId contentId)
    {
        base.OnDidCollapse(contentId);
        goodsOverviewView.Clear();
    }

    /// <summary>
    /// Runs repeatedly during one expansion, so an implementation must pass the same category ids
    /// each time.
    /// </summary>
    protected abstract void UpdateGoods();

    protected void DisplayGoods(IReadOnlyList<IGoodsInfo>? goodsInfos, string title, string categoryId, int itemsPerGroup) =>
        goodsOverviewView.UpdateGoodsCategory(goodsInfos, categoryId, title, itemsPerGroup);

    protected void AddSpace(float height) => goodsOverviewView.AddVerticalSpace(height);

    [Inject]
    private void Listen(
        ResourcesUpdateSignal resourcesUpdated, ResourcesUpdateCapSignal capsUpdated,
        TechTreeTechnologyUnlockedSignal technologyUnlocked)
    {
        Subscribe(resourcesUpdated, _ => Refresh());
        Subscribe(capsUpdated, _ => Refresh());
        Subscribe(technologyUnlocked, _ => Refresh());

        void Refresh()
        {
            // IsExpanded turns false when the panel starts to collapse, so updates that arrive
            // during the closing movement or later are skipped. The next expansion reads the
            // current goods anyway.
            if (IsExpanded)
                UpdateGoods();
        }
    }
}
