namespace Tessary.Client.Game.Inventory.Window;

/// <summary>One entry of the inventory's list. It can contain several cards.</summary>
public sealed class InventoryMultipleSlotView : Component
{
    [Wired] private readonly AbstractInventoryItemSlotView[] slots = [];

    public void Init(Action<IInventoryItem> onItemClicked) => Array.ForEach(slots, slot => slot.Init(onItemClicked));

    public void SetItems(IReadOnlyList<IInventoryItem> items)
    {
        foreach (var (index, slot) in slots.Index())
        {
            slot.Node.SetActive(index < items.Count);
            if (index < items.Count)
                slot.SetItem(items[index]);
        }
    }
}
