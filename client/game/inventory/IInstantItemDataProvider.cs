using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory;

/// <summary>What instant items are worth, and how many the player holds of them.</summary>
public interface IInstantItemDataProvider
{
    /// <summary>None for a kind whose storage is unlimited.</summary>
    int? CalculateBenefitOfCap(ResourceType resourceType, IResourceItem item);

    int CalculateBenefitOfCap(Resource resource, float factor);

    /// <summary>What using the item would bring.</summary>
    ResourceCollection GetResourceItemResourceCollection(IResourceItem item);

    /// <summary>Looks only at the instant items among them.</summary>
    bool HasEnoughInstantItems(ResourceCollection requiredInstantItems);

    /// <summary>0 for a kind that is no instant item.</summary>
    int GetInstantItemAmount(ResourceType resourceType);
}
