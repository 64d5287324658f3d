/*
 * Takes the donation counts and costs that CauldronResourceDonationManipulator works out, which
 * sets a cost after each count and the global count last.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public interface ICauldronResourceDonationModelSetter
{
    /// <summary>Takes only their types.</summary>
    void SetAvailableResources(List<Resource> availableResources);

    void SetResourceConversionCount(ResourceType resourceType, int conversionCount);

    void SetResourceCost(ResourceType resourceType, int cost);

    void SetGlobalConversionCount(int globalConversionCount);
}
