using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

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
