namespace Tessary.Client.Game.Resources.Provisions;

/// <summary>A provision, such as prosperity, comes from some buildings and is needed by others.</summary>
public interface IProvisionResourcesDataProvider
{
    bool IsProvisionResource(ResourceType type);

    /// <summary>Whether the resource is a provision, is prestige, or is in <see cref="GetHUDRelevantResources"/>.</summary>
    bool IsExtendedProvisionResource(ResourceType type);

    /// <summary>The type that counts the demand for a provision, such as "required_prosperity" for "prosperity".</summary>
    ResourceType? GetRequiredResourceType(ResourceType type);

    /// <summary>The resource that the player has chosen for the HUD, or else the first possible one, if any.</summary>
    ResourceType? GetSelectedHUDResource();

    IReadOnlyList<ResourceType> GetHUDRelevantResources();
}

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
