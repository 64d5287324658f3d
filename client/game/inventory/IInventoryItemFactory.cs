using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Inventory;

public interface IInventoryItemFactory
{
    List<ISpellItem> CreateSpellItems(ResourceCollection resources);
}
