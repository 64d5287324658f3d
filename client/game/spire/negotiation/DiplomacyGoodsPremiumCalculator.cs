using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface IDiplomacyGoodsPremiumCalculator
{
    /// <summary>The price in premium currency of the required goods that the player does not have.</summary>
    int GetPremiumCostForResources(ResourceCollection required);
}

/// <summary>Calculates the price of missing goods with the same formula as the server.</summary>
public sealed class DiplomacyGoodsPremiumCalculator(
    IResourceModelDataProvider resources, IEncountersModelDataProvider encounters, IPremiumConstantsModel constants)
    : IDiplomacyGoodsPremiumCalculator
{
    public int GetPremiumCostForResources(ResourceCollection required)
    {
        var divisor = MathF.Ceiling((encounters.SpireEncounter?.BasicCosts ?? 0) * constants.GetSpireInflationConstant());
        return resources.GetMissingResourcesFor(required).Values.Sum(missing => PriceOf(missing, Math.Max(divisor, 1)));
    }

    private int PriceOf(Resource missing, float divisor)
    {
        if (resources.GetResourceConfiguration(missing.Type) is { } config)
            return (int)MathF.Ceiling((float)config.Ratio2 * missing.Value / divisor);
        ErrorTracking.RecordException("NoResourceConfigFound", $"no cost config found for Resource: {missing.Type.GetName()}");
        return 0;
    }
}
