using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>Cards of which one at a time is selected. The selection outlasts a reload of the inventory.</summary>
public sealed class InstantItemListAdapter<TItem>(
    Template template, List<TItem> items, Container container, Action<TItem?> selectAction, Action<TItem> useAction,
    Func<TItem, TItem, bool> isSame) : AbstractTemplateBasedViewAdapter<TItem, InstantItemView>(template, items)
    where TItem : class, IInstantItem
{
    private TItem? selectedItem;
    private bool isBlocked;

    public void SetUseItemButtonBlocked(bool blocked)
    {
        isBlocked = blocked;
        NotifyDataSetChanged();
    }

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(InstantItemView view, TItem data) => view.SetupData(
        data, () => SelectItem(data), () => useAction(data), selectedItem is not null && isSame(data, selectedItem), isBlocked);

    // Using an item replaces all records, so the id tells whether a quick second click still meets the same item.
    protected override void TellTopic(Node view, TItem data) => Topic.Set(view, (data.Id, data.Subtype));

    private void SelectItem(TItem item)
    {
        selectedItem = item;
        NotifyDataSetChanged();
        selectAction(item);
    }
}
