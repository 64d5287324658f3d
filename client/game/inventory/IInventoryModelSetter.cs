namespace Tessary.Client.Game.Inventory;

public interface IInventoryModelSetter
{
    void SetSpellItems(List<ISpellItem> items);
}
