namespace Tessary.Client.Game.Inventory;

public interface IInventoryModel
{
    ISpellItem? GetSpellItem(int id);

    ISpellItem? GetSpellItem(ResourceType resourceType);
}
