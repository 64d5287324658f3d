/*
 * Turns donation counts into the costs and totals that the donation model stores. A whole list of
 * counts comes in through SetAvailableResources, and IncrementResourceConversionCount adds one
 * local donation on top. Both go through SetCount, which keeps a resource's cost in step with its
 * count, and then update the global count.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public interface ICauldronResourceDonationManipulator
{
    /// <param name="availableResources">Their amounts say how often each has been donated.</param>
    void SetAvailableResources(List<Resource> availableResources);

    /// <summary>Counts a donation that the server does not know of yet.</summary>
    void IncrementResourceConversionCount(ResourceType resourceType);
}

public sealed class CauldronResourceDonationManipulator(
    ICauldronResourceDonationModelSetter setter, ICauldronResourceDonationModelGetter getter,
    ICauldronFormulaCalculator formulas, IResourceModelDataProvider resources) : ICauldronResourceDonationManipulator
{
    public void SetAvailableResources(List<Resource> availableResources)
    {
        setter.SetAvailableResources(availableResources);
        foreach (var (type, count) in availableResources)
            SetCount(type, count);
        // Amounts of 3 and 2 give a global count of 5.
        setter.SetGlobalConversionCount(availableResources.Sum(resource => resource.Value));
    }

    public void IncrementResourceConversionCount(ResourceType resourceType)
    {
        SetCount(resourceType, getter.GetResourceConversionCount(resourceType) + 1);
        setter.SetGlobalConversionCount(getter.GetGlobalResourceConversionCount() + 1);
    }

    private void SetCount(ResourceType type, int count)
    {
        setter.SetResourceConversionCount(type, count);
        // The cost is fixed here, so a later change in diplomas shows only after the next count is
        // set.
        var diplomas = resources.GetResourceByType(ResourceType.RESEARCH_DIPLOMAS);
        setter.SetResourceCost(type, formulas.CalculateResourceConversionCost(count, diplomas));
    }
}
