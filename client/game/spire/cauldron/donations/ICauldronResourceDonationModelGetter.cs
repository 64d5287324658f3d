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
