using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>
/// One tab of the inventory. The player can search the items, and click on a card to see the details of an item.
/// </summary>
public abstract class AbstractInventoryMediator<T> : AbstractContent where T : class, IInventoryItem
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template cardTemplate = null!;
    [Wired] private readonly Node emptyListInfo = null!, noSearchResultInfo = null!;
    [Wired] private readonly Text noSearchResultInfoText = null!;

    private AbstractSearchFieldComponent? abstractSearchFieldComponent;
    private InventorySortPanelComponent? sortPanel;
    private List<T> sortedItems = [];
    private CardAdapter adapter = null!;
    private bool isOutdated;

    [field: Inject] protected IFilteredInventoryDataProvider Filter { get; private set; } = null!;

    [field: Inject] protected IInventoryDataProvider Inventory { get; private set; } = null!;

    [field: Inject] protected IInventorySuggestionsDataProvider Suggestions { get; private set; } = null!;

    protected virtual bool ShowSortPanel => false;

    protected virtual int CardsPerRow => 1;

    protected abstract bool OwnsAnyItems { get; }

    protected abstract string SearchSuggestion { get; }

    public override void SetupWithParent(int tabIndex, AbstractWindowMediator parent)
    {
        parent.ShowSearchField();
        abstractSearchFieldComponent = parent.AbstractSearchField;
        abstractSearchFieldComponent?.ClearSearchString();
        if (ShowSortPanel)
            parent.ShowSortPanel();
        else
            parent.HideSortPanel();
        sortPanel = ShowSortPanel ? parent.SortPanel as InventorySortPanelComponent : null;
        sortPanel?.FillCategories();
        base.SetupWithParent(tabIndex, parent);
        abstractSearchFieldComponent?.SetPlaceholder(this._("INVENTORY|e.g. %s", SearchSuggestion));
        abstractSearchFieldComponent?.OnSearchUpdated += ShowFromStart;
        sortPanel?.OnSortPanelUpdated += ShowFromStart;
    }

    protected override void SetupUI()
    {
        list.SetAdapter(adapter = new CardAdapter(this));
        OnInventoryUpdated();
        list.SetPosition(Math.Max(0, sortedItems.FindIndex(item => item.IsNew)) / CardsPerRow);
    }

    protected abstract List<T> GetItems(string searchTerm, InventorySortPanelComponent? sorting);

    /// <param name="items">All listed items, rotated so that the clicked item comes first.</param>
    protected abstract void OpenItemInfo(T item, List<IInventoryItem> items);

    protected override void OnEnable()
    {
        base.OnEnable();
        if (isOutdated)
            StartRoutine(Redraw());
    }

    protected override void OnDestroy()
    {
        abstractSearchFieldComponent?.OnSearchUpdated -= ShowFromStart;
        sortPanel?.OnSortPanelUpdated -= ShowFromStart;
        base.OnDestroy();
    }

    private void ShowFromStart()
    {
        OnInventoryUpdated();
        list.SetToStart();
    }

    private void OnInventoryUpdated()
    {
        var term = abstractSearchFieldComponent?.SearchString ?? "";
        adapter.UpdateData(sortedItems = GetItems(term, sortPanel));
        UpdateInfoTexts(OwnsAnyItems, term);
    }

    private void UpdateInfoTexts(bool ownsAnyItems, string term)
    {
        emptyListInfo.SetActive(!ownsAnyItems);
        noSearchResultInfo.SetActive(ownsAnyItems && sortedItems.Count == 0);
        noSearchResultInfoText.Text = this._("No results were found for: \"%s\".", term);
    }

    private void OnSlotClicked(IInventoryItem clicked)
    {
        var index = sortedItems.FindIndex(item => item.Id == clicked.Id);
        if (index >= 0)
            OpenItemInfo(sortedItems[index], [.. sortedItems.Skip(index), .. sortedItems.Take(index)]);
    }

    [Inject]
    private void Listen(InventoryUpdatedSignal inventoryUpdated) => Subscribe(inventoryUpdated, RedrawSoon);

    // Redraws in the next frame, because reloading the inventory fires many signals in a row.
    private void RedrawSoon()
    {
        var isUnderWay = isOutdated;
        isOutdated = true;
        if (!isUnderWay && Node.IsActiveInHierarchy)
            StartRoutine(Redraw());
    }

    private IEnumerator Redraw()
    {
        yield return null;
        isOutdated = false;
        OnInventoryUpdated();
    }

    private sealed class CardAdapter(AbstractInventoryMediator<T> tab)
        : AbstractTemplateBasedMultipleViewAdapter<T, InventoryMultipleSlotView>(tab.cardTemplate, null, tab.CardsPerRow)
    {
        protected override Node InstantiateObject(Template rowTemplate, int viewType)
        {
            var row = tab.Container.Instantiate(rowTemplate, null);
            row.Require<InventoryMultipleSlotView>().Init(tab.OnSlotClicked);
            return row;
        }

        protected override void SetViewData(InventoryMultipleSlotView view, List<T> data) => view.SetItems(data);
    }
}
