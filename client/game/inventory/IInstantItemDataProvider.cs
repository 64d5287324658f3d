using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Inventory;

public interface IInstantItemDataProvider
{
    int GetInstantItemAmount(ResourceType type);
}
