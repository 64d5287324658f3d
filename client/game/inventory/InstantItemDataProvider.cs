using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory;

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
