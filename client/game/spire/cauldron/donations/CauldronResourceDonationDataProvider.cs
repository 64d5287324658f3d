using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public interface ICauldronResourceDonationDataProvider
{
    /// <summary>The witch points for the next donation.</summary>
    int GetCurrentConversionReward();

    /// <inheritdoc cref="ICauldronResourceDonationModelGetter.GetAvailableResourceTypes"/>
    List<ResourceType> GetAvailableResourceTypes();

    /// <summary>What the next donation takes; 0 for a resource that cannot be donated.</summary>
    int GetResourceCost(ResourceType resourceType);
}

public sealed class CauldronResourceDonationDataProvider(
    ICauldronResourceDonationModelGetter model, ICauldronFormulaCalculator formulas) : ICauldronResourceDonationDataProvider
{
    public int GetCurrentConversionReward() =>
        formulas.CalculateResourceConversionReward(model.GetGlobalResourceConversionCount());

    public List<ResourceType> GetAvailableResourceTypes() => model.GetAvailableResourceTypes();

    public int GetResourceCost(ResourceType resourceType) => model.GetResourceCost(resourceType);
}
