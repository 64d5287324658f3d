using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface IDiplomacyGoodsPremiumCalculator
{
    /// <summary>What the goods that the player lacks cost in premium currency.</summary>
    int GetPremiumCostForResources(ResourceCollection required);
}
