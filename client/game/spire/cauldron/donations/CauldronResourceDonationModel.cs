using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public interface ICauldronResourceDonationDataProvider
{
    /// <summary>The witch points that the player gets for the next donation.</summary>
    int GetCurrentConversionReward();

    /// <summary>The resources that the player can donate, in the server's order. Empty until the server has sent them.</summary>
    List<ResourceType> GetAvailableResourceTypes();

    /// <summary>How much of the resource the next donation costs. 0 if the resource cannot be donated.</summary>
    int GetResourceCost(ResourceType resourceType);
}

public interface ICauldronResourceDonationManipulator
{
    /// <param name="availableResources">The resources that the player can donate, each with its number of donations.</param>
    void SetAvailableResources(List<Resource> availableResources);

    /// <summary>Counts a donation that the server does not know of yet.</summary>
    void IncrementResourceConversionCount(ResourceType resourceType);
}

public sealed class CauldronResourceDonationModel(ICauldronFormulaCalculator formulas, IResourceModelDataProvider resources)
    : ICauldronResourceDonationDataProvider, ICauldronResourceDonationManipulator
{
    private readonly OrderedDictionary<ResourceType, (int Count, int Cost)> donations = [];

    public int GetCurrentConversionReward() =>
        formulas.CalculateResourceConversionReward(donations.Values.Sum(donation => donation.Count));

    public List<ResourceType> GetAvailableResourceTypes() => [.. donations.Keys];

    public int GetResourceCost(ResourceType resourceType) => donations.GetValueOrDefault(resourceType).Cost;

    public void SetAvailableResources(List<Resource> availableResources)
    {
        donations.Clear();
        foreach (var (type, count) in availableResources)
            SetCount(type, count);
    }

    public void IncrementResourceConversionCount(ResourceType resourceType) =>
        SetCount(resourceType, donations.GetValueOrDefault(resourceType).Count + 1);

    private void SetCount(ResourceType type, int count) => donations[type] =
        (count, formulas.CalculateResourceConversionCost(count, resources.GetResourceByType(ResourceType.RESEARCH_DIPLOMAS)));
}
