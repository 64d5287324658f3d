using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public sealed class CauldronResourceDonationDataProvider(
    ICauldronResourceDonationModelGetter model, ICauldronFormulaCalculator formulas) : ICauldronResourceDonationDataProvider
{
    public int GetCurrentConversionReward() =>
        formulas.CalculateResourceConversionReward(model.GetGlobalResourceConversionCount());

    public List<ResourceType> GetAvailableResourceTypes() => model.GetAvailableResourceTypes();

    public int GetResourceCost(ResourceType resourceType) => model.GetResourceCost(resourceType);
}
