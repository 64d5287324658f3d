/*
 * Keeps one GoodsCategoryContainerView per category id. UpdateGoodsCategory creates the view on
 * first use and later updates it in place, so callers can repeat the call with fresh amounts.
 * Clear removes everything from the main container, including added spaces.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Goods;

/// <summary>Shows goods by category, with a headline for each category.</summary>
public sealed class GoodsOverviewView : Component
{
    [Wired] private readonly Template categoryTemplate = null!;
    [Wired] private readonly Node mainContainer = null!;
    [Wired] private readonly bool showTitle = true;

    private readonly Dictionary<string, GoodsCategoryContainerView> goodsCategoryMap = [];

    /// <summary>Does nothing without goods, so that an empty category has no headline.</summary>
    public void UpdateGoodsCategory(IReadOnlyList<IGoodsInfo>? infos, string categoryId, string categoryTitle, int itemsPerGroup)
    {
        if (infos is not { Count: > 0 })
            return;
        if (goodsCategoryMap.GetValueOrDefault(categoryId).OrNull() is not { } category)
        {
            category = categoryTemplate.Instantiate<GoodsCategoryContainerView>(mainContainer);
            // Applied only on creation; another itemsPerGroup in a later call doesn't change an
            // existing category.
            category.GoodSlotsPerGroup = itemsPerGroup;
            goodsCategoryMap[categoryId] = category;
        }

        if (!showTitle || categoryTitle == "")
        {
            category.HideTitle();
        }
        else
        {
            category.SetTitle(categoryTitle);
            if (BuildDefines.IsNewUIAutomationActive)
                category.Node.Name = categoryTitle;
        }

        // Goods that are absent from infos keep their old slots, since nothing is removed here.
        foreach (var info in infos)
            category.UpdateGood(info);
    }

    public void AddVerticalSpace(float height)
    {
        // Index 0 puts the space before everything already in the container, so a second space
        // lands in front of the first.
        var space = new Node("Space", mainContainer) { SiblingIndex = 0 };
        space.Add<LayoutElement>().PreferredHeight = height;
    }

    public void Clear()
    {
        // The map is emptied along with the nodes, so that the next update creates new views
        // instead of reaching for destroyed ones.
        goodsCategoryMap.Clear();
        foreach (var child in mainContainer.Children.ToArray())
            child.DestroyNow();
    }
}
