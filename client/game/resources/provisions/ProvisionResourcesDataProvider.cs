namespace Tessary.Client.Game.Resources.Provisions;

/// <summary>Provisions are city-wide amounts that some buildings provide and others demand, as with population.</summary>
public interface IProvisionResourcesDataProvider
{
    bool IsProvisionResource(ResourceType type);

    /// <summary>A provision, a kind the HUD can show as one, or prestige.</summary>
    bool IsExtendedProvisionResource(ResourceType type);

    /// <summary>The kind that counts the demand; null, and reported, for a kind that is no extended provision.</summary>
    ResourceType? GetRequiredResourceType(ResourceType type);

    /// <summary>The player's pick, else the first the HUD can show; null if there is none.</summary>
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
