using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public interface ICauldronResourceDonationManipulator
{
    /// <param name="availableResources">Their amounts say how often each has been donated.</param>
    void SetAvailableResources(List<Resource> availableResources);

    /// <summary>Counts a donation that the server does not know of yet.</summary>
    void IncrementResourceConversionCount(ResourceType resourceType);
}
