using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Inventory;

public interface IInventoryModel
{
    ISpellItem? GetSpellItem(int id);

    ISpellItem? GetSpellItem(ResourceType resourceType);
}
