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
