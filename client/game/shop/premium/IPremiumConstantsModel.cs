/*
 * Offers the constants behind premium prices: parameter sets for formulas based on time, and plain
 * numbers for points and for the spire's inflation.
 */
using Tessary.Client.Core.Frame.Formulas;

namespace Tessary.Client.Game.Shop.Premium;

/// <summary>A constant that the server did not send is reported and counts as 0.</summary>
public interface IPremiumConstantsModel
{
    TimeBasedFormulaParameter GetInstantConstructionParameter();
    TimeBasedFormulaParameter GetInstantProductionParameter();
    TimeBasedFormulaParameter GetInstantTrainingParameter();
    TimeBasedFormulaParameter GetInstantSpellProductionParameter();
    TimeBasedFormulaParameter GetUnitHealingParameter();
    TimeBasedFormulaParameter GetInstantCraftingParameter();
    /// <summary>
    /// PremiumConstantsModel answers this with the production parameter, so the two prices change
    /// together.
    /// </summary>
    TimeBasedFormulaParameter GetInstantPortalConstructsParameter();
    TimeBasedFormulaParameter GetInstantOpenSpireGateParameter();
    TimeBasedFormulaParameter GetInstantFinishMerchantCooldownParameter();
    TimeBasedFormulaParameter GetMergeEventOrderCooldownParameter();
    TimeBasedScoutingFormulaParameter GetInstantScoutParameter();
    /// <summary>
    /// The point prices are whole numbers. PremiumConstantsModel cuts off a fraction instead of
    /// rounding.
    /// </summary>
    int GetInstantAWKnowledgePointPrice();
    int GetSingleKnowledgePointPrice();
    int GetBuyBrokenShardPointPrice();
    int GetBaseBuyBrokenShardPointPrice();
    float GetSpireInflationConstant();
}
