using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface IDiplomacyGoodsPremiumCalculator
{
    /// <summary>What the goods that the player lacks cost in premium currency.</summary>
    int GetPremiumCostForResources(ResourceCollection required);
}

/// <summary>Prices missing goods. The server comes to the same.</summary>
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
