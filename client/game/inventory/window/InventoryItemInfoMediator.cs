using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>
/// Shows the details of one item, with a button to use the item. Two more buttons show the previous and the next item.
/// </summary>
public abstract class InventoryItemInfoMediator<T> : AbstractContent<IList<IInventoryItem>> where T : class, IInventoryItem
{
    [Wired] private readonly Button previousButton = null!, nextButton = null!;

    private List<int> allItemIndices = [];
    private int currentIndex;

    [Wired] protected Text ItemName { get; private set; } = null!;

    [Wired] protected Text Amount { get; private set; } = null!;

    [Wired] protected Text Description { get; private set; } = null!;

    [Wired] protected ButtonComponent UseButton { get; private set; } = null!;

    [field: Inject] protected IInventoryDataProvider Inventory { get; private set; } = null!;

    /// <summary>Returns the shown item as it is in the inventory now, or null if the item is no longer there.</summary>
    protected T? GetCurrentItem() => currentIndex < allItemIndices.Count ? GetItemById(allItemIndices[currentIndex]) : null;

    protected override void SetupUI()
    {
        previousButton.Clicked += () => Browse(-1);
        nextButton.Clicked += () => Browse(1);
        UseButton.OverwriteOnClickListener(OnUseButtonClick);
    }

    protected override void UpdateUIWithData(IList<IInventoryItem> items)
    {
        allItemIndices = [.. items.Select(item => item.Id)];
        currentIndex = 0;
        previousButton.Node.SetActive(items.Count > 1);
        nextButton.Node.SetActive(items.Count > 1);
        ShowCurrentItem();
    }

    protected abstract T? GetItemById(int id);

    protected abstract void UpdateView(T item);

    /// <summary>Called in place of <see cref="UpdateView"/> if the item is no longer in the inventory.</summary>
    protected virtual void ShowMissingItem() => UseButton.SetButtonActive(false);

    protected abstract void OnUseButtonClick();

    protected void ShowCurrentItem()
    {
        if (GetCurrentItem() is { } item)
            UpdateView(item);
        else
            ShowMissingItem();
    }

    protected void TrackClickedSpellIsNull() =>
        ErrorTracking.RecordException("ClickedSpellIsNull", $"Not found for index: {currentIndex}");

    private void Browse(int step)
    {
        currentIndex = (currentIndex + step + allItemIndices.Count) % allItemIndices.Count;
        ShowCurrentItem();
    }
}
