using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>Shows items as cards, one of which can be selected. The selection is kept when the inventory is reloaded.</summary>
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

    // A row ignores clicks for a moment after its topic changes. Using an item must not change the topic.
    protected override void TellTopic(Node view, TItem data) => Topic.Set(view, (data.Id, data.Subtype));

    private void SelectItem(TItem item)
    {
        selectedItem = item;
        NotifyDataSetChanged();
        selectAction(item);
    }
}
