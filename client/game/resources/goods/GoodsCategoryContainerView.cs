/*
 * Keeps one slot per resource type and updates it in place. UpdateGood creates a slot for a type
 * it hasn't seen, and AddSlot opens a new row or group when the present one is full.
 * GoodSlotsPerGroup has to be set before the first good, since existing slots are not rearranged.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Goods;

/// <summary>A headline with goods below it. They are arranged in rows, and each row can be divided into groups.</summary>
public sealed class GoodsCategoryContainerView : Component
{
    [Wired] private readonly Template groupContainerTemplate = null!, slotTemplate = null!, groupRowTemplate = null!;
    [Wired] private readonly Node titleContainer = null!;
    [Wired] private readonly Text title = null!;
    [Wired] private readonly int maxGoodsPerRow = 9;
    [Wired] private readonly bool showGoodsName;

    private readonly Dictionary<ResourceType, GoodsSlotView> goodsSlotViewMap = [];
    /// <summary>
    /// The row and group that receive the next slot; null until the first good arrives.
    /// </summary>
    private Node? groupContainer, groupRow;
    private int goodsInRow;

    /// <summary>How many goods a group can hold. With 0, all goods of a row are in one group.</summary>
    public int GoodSlotsPerGroup { get; set; }

    public void SetTitle(string text)
    {
        titleContainer.SetActive(true);
        title.Text = text;
    }

    public void HideTitle() => titleContainer.SetActive(false);

    public void UpdateGood(IGoodsInfo info)
    {
        var slot = goodsSlotViewMap.GetValueOrDefault(info.GetResourceType()) ?? AddSlot(info.GetResourceType());
        slot.SetGoodsInfo(info);
        slot.ShouldShowGoodsName(showGoodsName);
        if (BuildDefines.IsNewUIAutomationActive)
            slot.Node.Name = info.Name ?? "";
    }

    private GoodsSlotView AddSlot(ResourceType type)
    {
        if (groupRow is null || goodsInRow >= maxGoodsPerRow)
        {
            groupRow = groupRowTemplate.Instantiate(Node);
            // The old group belongs to the previous row, so the new row must start its own.
            groupContainer = null;
            goodsInRow = 0;
        }

        // Nine goods per row and four per group give groups of 4, 4 and 1. The group's children
        // are counted, so its template has to start out empty.
        if (groupContainer is null || (GoodSlotsPerGroup > 0 && groupContainer.Children.Count >= GoodSlotsPerGroup))
            groupContainer = groupContainerTemplate.Instantiate(groupRow);
        goodsInRow++;
        return goodsSlotViewMap[type] = slotTemplate.Instantiate<GoodsSlotView>(groupContainer);
    }
}
