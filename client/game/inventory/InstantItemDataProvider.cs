using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory;

/// <summary>Calculates what the player gets for using instant items, and how many instant items the player has.</summary>
public interface IInstantItemDataProvider
{
    /// <summary>
    /// The amount of the resource that the item gives, which depends on the storage's capacity. Null if the storage is unlimited.
    /// </summary>
    int? CalculateBenefitOfCap(ResourceType resourceType, IResourceItem item);

    int CalculateBenefitOfCap(Resource resource, float factor);

    /// <summary>The resources that the player gets for using the item.</summary>
    ResourceCollection GetResourceItemResourceCollection(IResourceItem item);

    /// <summary>Whether the player has enough of the required items. Resources such as coins are ignored.</summary>
    bool HasEnoughInstantItems(ResourceCollection requiredInstantItems);

    /// <summary>How many of this instant item the player has; 0 if the type is not an instant item.</summary>
    int GetInstantItemAmount(ResourceType resourceType);
}

public sealed class InstantItemDataProvider(
    IResourceModelDataProvider resources, IItemConfigDataProvider itemConfigs, IInventoryDataProvider inventory)
    : IInstantItemDataProvider
{
    public int? CalculateBenefitOfCap(ResourceType resourceType, IResourceItem item) =>
        resources.GetCapForResource(resourceType) is { } cap ? CalculateBenefitOfCap(cap, item.Factor) : null;

    public int CalculateBenefitOfCap(Resource resource, float factor) => (int)(resource.Value * factor);

    public ResourceCollection GetResourceItemResourceCollection(IResourceItem item) => new(
        from type in item.ResourceTypes
        let benefit = CalculateBenefitOfCap(type, item)
        where benefit is not null
        select new Resource(type, benefit.Value));

    public bool HasEnoughInstantItems(ResourceCollection requiredInstantItems) => requiredInstantItems.All(
        required => ConfigOf(required.Type) is not { } config || inventory.GetInstantItemAmount(config) >= required.Value);

    public int GetInstantItemAmount(ResourceType resourceType) =>
        ConfigOf(resourceType) is { } config ? inventory.GetInstantItemAmount(config) : 0;

    private IItemConfig? ConfigOf(ResourceType type) =>
        resources.IsResourceInResourceSet(type, ResourceSetId.INSTANT_ITEMS) ? itemConfigs.GetItemConfig(type.GetName()) : null;
}
