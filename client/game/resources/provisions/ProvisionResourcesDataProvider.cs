namespace Tessary.Client.Game.Resources.Provisions;

public sealed class ProvisionResourcesDataProvider(IProvisionResourcesModelGetter model) : IProvisionResourcesDataProvider
{
    public bool IsProvisionResource(ResourceType type) => model.GetConfiguredProvisionResources().Contains(type);

    public bool IsExtendedProvisionResource(ResourceType type) =>
        type == ResourceType.PRESTIGE || IsProvisionResource(type) || model.HUDRelevantResources.Contains(type);

    public ResourceType? GetRequiredResourceType(ResourceType type)
    {
        if (IsExtendedProvisionResource(type))
            return ResourceType.GetResourceTypeForString(ProvisionResourcesConstants.REQUIRED_RESOURCE_TYPE_PREFIX + type);
        ErrorTracking.RecordException("NoProvisionResource", $"ResourceType {type} is not configured as a provision resource");
        return null;
    }

    public ResourceType? GetSelectedHUDResource() =>
        model.GetSelectedHUDResource() ?? model.HUDRelevantResources.FirstOrDefault();

    public IReadOnlyList<ResourceType> GetHUDRelevantResources() => model.HUDRelevantResources;
}
