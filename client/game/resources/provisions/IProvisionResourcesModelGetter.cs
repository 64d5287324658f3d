namespace Tessary.Client.Game.Resources.Provisions;

public interface IProvisionResourcesModelGetter
{
    IReadOnlyList<ResourceType> HUDRelevantResources { get; }

    IReadOnlyList<ResourceType> GetConfiguredProvisionResources();

    /// <summary>Null if nothing was picked on this device, or a kind that is not known any more.</summary>
    ResourceType? GetSelectedHUDResource();
}
