using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>Lists the items that the player can use on a target, such as a running timer.</summary>
/// <typeparam name="T">The target.</typeparam>
/// <typeparam name="TItem">The kind of items.</typeparam>
public abstract class AbstractInstantCastingMediator<T, TItem>
    : AbstractContent<T> where T : class where TItem : class, IInstantItem
{
    private static readonly AnimatorKey Flash = "Flash";

    [Wired] private readonly DoubleProgressComponent doubleProgressComponent = null!;
    [Wired] private readonly Template itemCardTemplate = null!;
    [Wired] private readonly RecyclerScrollview scrollview = null!;
    [Wired] private readonly Animator barAnimation = null!;

    [Inject] private readonly LoadInventoryCommand loadInventory = null!;

    private InstantItemListAdapter<TItem>? listAdapter;
    private TItem? selectedItem;

    [Wired] protected ProductionInfoComponent ProductionInfoComponent { get; private set; } = null!;

    [field: Inject] protected IInventoryDataProvider InventoryDataProvider { get; private set; } = null!;

    protected T? InstantParameter { get; private set; }

    protected sealed override void UpdateUIWithData(T data)
    {
        listAdapter = new InstantItemListAdapter<TItem>(
            itemCardTemplate, GetItems(), Container, OnItemSelected, OnItemBought, IsSame);
        scrollview.SetAdapter(listAdapter);
        SetParameter(InstantParameter = data);
        UpdateProgressComponent();
        UpdateValue();
        loadInventory.Execute();
    }

    /// <summary>Returns the items in the order in which the list shows them.</summary>
    protected abstract List<TItem> GetItems();

    protected abstract int GetItemValue(TItem item);

    protected abstract int GetTotalValue();

    protected abstract int GetRemainingValue();

    protected abstract void UpdateProgressComponent();

    protected abstract void ExecuteInstantItem(TItem item);

    protected abstract bool CheckForCloseAfterBuying(TItem item);

    protected virtual bool CheckForClose() => GetRemainingValue() < 1;

    /// <summary>Whether the item is used without asking the player for confirmation.</summary>
    protected virtual bool CanUseInstantly(TItem item) => true;

    protected virtual void SetParameter(T parameter)
    {
    }

    protected virtual void OnItemBought(TItem item)
    {
        // A double-click would use two items. If the second item would be partly wasted, further clicks are ignored for a
        // moment.
        if (GetRemainingValue() < 2 * GetItemValue(item))
            Stage.Get<EventSystem>().IgnoreRepeatedClicks();
        var isUsed = CanUseInstantly(item);
        ExecuteInstantItem(item);
        if (CheckForCloseAfterBuying(item))
            Close();
        else if (isUsed)
            barAnimation.Play(Flash);
    }

    protected void OnItemSelected(TItem? item)
    {
        selectedItem = item;
        doubleProgressComponent.BonusValue = item is null ? 0 : GetItemValue(item);
    }

    protected void SetUseItemButtonBlocked(bool isBlocked) => listAdapter?.SetUseItemButtonBlocked(isBlocked);

    protected void UpdateItemsList()
    {
        var items = GetItems();
        listAdapter?.UpdateData(items);
        if (selectedItem is { } selected && !items.Exists(item => IsSame(item, selected)))
            OnItemSelected(null);
    }

    protected void UpdateValue()
    {
        if (InstantParameter is null)
            return;
        if (CheckForClose())
        {
            Close();
            return;
        }

        doubleProgressComponent.TotalValue = GetTotalValue();
        doubleProgressComponent.RemainingValue = GetRemainingValue();
    }

    // Compares the subtype too, because entries that are not in the inventory, such as a video offer, have no id of their own.
    private static bool IsSame(TItem item, TItem other) => (item.Id, item.Subtype) == (other.Id, other.Subtype);

    [Inject]
    private void Initalize(InventoryUpdatedSignal inventoryUpdated) => Subscribe(inventoryUpdated, () =>
    {
        UpdateItemsList();
        UpdateValue();
    });
}
