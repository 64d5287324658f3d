/*
 * Declares what it costs to skip a wait or to buy points. Waits are priced by their remaining
 * time, points by their number, and healing by unit and amount.
 */
using Tessary.Client.Game.Army;

namespace Tessary.Client.Game.Shop.Premium;

/// <summary>Prices in premium currency. The seconds are those that still remain.</summary>
public interface IPremiumCostsCalculator
{
    int GetInstantFinishConstructionCosts(int seconds);
    int GetInstantFinishProductionCosts(int seconds);
    int GetInstantTrainingCosts(int seconds);
    int BuyKnowledgePointsCosts(int amount);
    int BuyInstantAwKpCosts(int amount);
    int GetUnitHealingCosts(IUnitConfig unit, int amount);
    int GetPayBrokenShardsCosts(int missingShards);
    /// <summary>
    /// Takes a RemainingTime, unlike the other waits, which are given in seconds.
    /// </summary>
    int GetInstantFinishCraftingCosts(RemainingTime remainingTime);
    int GetInstantFinishPortalConstructsCosts(int seconds);
    int GetInstantOpenSpireGateCosts(int seconds);
    int GetInstantFinishMerchantCooldownCosts(int seconds);
    int GetInstantFinishScoutingCosts(int seconds);
    int GetMergeGameSkipOrderCosts(int seconds);
}
