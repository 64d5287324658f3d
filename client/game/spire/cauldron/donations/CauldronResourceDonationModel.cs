using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public interface ICauldronResourceDonationModelGetter
{
    /// <summary>Donations of all resources together.</summary>
    int GetGlobalResourceConversionCount();

    /// <summary>Empty until the server has named them.</summary>
    List<ResourceType> GetAvailableResourceTypes();

    /// <summary>0 for one that cannot be donated.</summary>
    int GetResourceCost(ResourceType resourceType);

    int GetResourceConversionCount(ResourceType resourceType);
}

public interface ICauldronResourceDonationModelSetter
{
    /// <summary>Takes only their types.</summary>
    void SetAvailableResources(List<Resource> availableResources);

    void SetResourceConversionCount(ResourceType resourceType, int conversionCount);

    void SetResourceCost(ResourceType resourceType, int cost);

    void SetGlobalConversionCount(int globalConversionCount);
}

public sealed class CauldronResourceDonationModel : ICauldronResourceDonationModelSetter, ICauldronResourceDonationModelGetter
{
    private readonly Dictionary<ResourceType, int> resourceTypeConversionCounts = [], resourceTypeCosts = [];

    private List<ResourceType>? availableResourceTypes;
    private int globalConversionCount;

    public void SetAvailableResources(List<Resource> availableResources) =>
        availableResourceTypes = availableResources.ConvertAll(resource => resource.Type);

    public void SetResourceConversionCount(ResourceType resourceType, int conversionCount) =>
        resourceTypeConversionCounts[resourceType] = conversionCount;

    public void SetResourceCost(ResourceType resourceType, int cost) => resourceTypeCosts[resourceType] = cost;

    public void SetGlobalConversionCount(int globalConversionCount) => this.globalConversionCount = globalConversionCount;

    public int GetGlobalResourceConversionCount() => globalConversionCount;

    public List<ResourceType> GetAvailableResourceTypes() => availableResourceTypes ?? [];

    public int GetResourceCost(ResourceType resourceType) => resourceTypeCosts.GetValueOrDefault(resourceType);

    public int GetResourceConversionCount(ResourceType resourceType) =>
        resourceTypeConversionCounts.GetValueOrDefault(resourceType);
}
