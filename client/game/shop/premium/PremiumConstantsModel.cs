/*
 * Keeps the server's price constants by name and assembles them into the parameters that the price
 * formulas take. SetConstants replaces the whole set, and Invalidate empties it. The getters look
 * their constants up on each call, so new values take effect at once and nothing has to be
 * rebuilt. Until constants are set, every lookup goes through the error path of GetPrice.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Formulas;

namespace Tessary.Client.Game.Shop.Premium;

/// <summary>
/// The constants for calculating prices in diamonds. If the server has not sent a constant, an error is reported and 0 is used.
/// </summary>
public interface IPremiumConstantsModel
{
    TimeBasedFormulaParameter GetInstantConstructionParameter();
    TimeBasedFormulaParameter GetInstantProductionParameter();
    TimeBasedFormulaParameter GetInstantTrainingParameter();
    TimeBasedFormulaParameter GetInstantSpellProductionParameter();
    TimeBasedFormulaParameter GetUnitHealingParameter();
    TimeBasedFormulaParameter GetInstantCraftingParameter();
    TimeBasedFormulaParameter GetInstantPortalConstructsParameter();
    TimeBasedFormulaParameter GetInstantOpenSpireGateParameter();
    TimeBasedFormulaParameter GetInstantFinishMerchantCooldownParameter();
    TimeBasedFormulaParameter GetMergeEventOrderCooldownParameter();
    TimeBasedScoutingFormulaParameter GetInstantScoutParameter();
    int GetInstantAWKnowledgePointPrice();
    int GetSingleKnowledgePointPrice();
    int GetBuyBrokenShardPointPrice();
    int GetBaseBuyBrokenShardPointPrice();
    float GetSpireInflationConstant();
}

/// <summary>
/// The writing side of the model, apart from the interface through which prices are read.
/// </summary>
public interface IPremiumConstantsSetter
{
    /// <summary>If several constants have the same name, the last one is used.</summary>
    void SetConstants(List<PremiumPriceVO>? constants);
}

public sealed class PremiumConstantsModel : InvalidatableModel, IPremiumConstantsModel, IPremiumConstantsSetter
{
    private readonly Dictionary<string, float> prices = [];

    /// <summary>
    /// Clears first, so constants absent from the new list do not linger. A null list leaves the
    /// model empty.
    /// </summary>
    public void SetConstants(List<PremiumPriceVO>? constants)
    {
        prices.Clear();
        // The indexer overwrites a repeated name, where Add would throw.
        foreach (var constant in constants ?? [])
            prices[constant.feature_id] = (float)constant.premium_price;
    }

    public TimeBasedFormulaParameter GetInstantConstructionParameter() =>
        ByMinutes("instant_construction_base", "instant_construction_modifier");

    public TimeBasedFormulaParameter GetInstantProductionParameter() =>
        ByMinutes("instant_manual_production_base", "instant_manual_production_modifier");

    /// <summary>
    /// Training needs three constants, so it does not use ByMinutes. Their order matters, as they
    /// are passed by position.
    /// </summary>
    public TimeBasedFormulaParameter GetInstantTrainingParameter() => new(
        GetPrice("min_premium_training_costs"),
        GetPrice("b_premium_expo_insfin_training"),
        GetPrice("b_premium_expo2_insfin_training"));

    public TimeBasedFormulaParameter GetInstantSpellProductionParameter() =>
        ByMinutes("instant_spell_production_base", "instant_spell_production_modifier");

    /// <summary>
    /// Healing is training with an end modifier on top, so a change to a training constant also
    /// changes healing prices. The with expression works on a copy.
    /// </summary>
    public TimeBasedFormulaParameter GetUnitHealingParameter() =>
        GetInstantTrainingParameter() with { EndModifier = GetPrice("b_premium_healing_modificator") };

    public TimeBasedFormulaParameter GetInstantCraftingParameter() =>
        ByMinutes("instant_crafting_production_base", "instant_crafting_production_modifier");

    /// <summary>
    /// Portal constructs have no constants of their own and follow those of manual production.
    /// </summary>
    public TimeBasedFormulaParameter GetInstantPortalConstructsParameter() => GetInstantProductionParameter();

    public TimeBasedFormulaParameter GetInstantOpenSpireGateParameter() =>
        ByMinutes("instant_spire_open_gate_base", "instant_spire_open_gate_modifier");

    public TimeBasedFormulaParameter GetInstantFinishMerchantCooldownParameter() =>
        ByMinutes("instant_merchant_cooldown_base", "instant_merchant_cooldown_modifier");

    public TimeBasedFormulaParameter GetMergeEventOrderCooldownParameter() =>
        ByMinutes("instant_skip_order_cooldown_base", "instant_skip_order_cooldown_modifier");

    public TimeBasedScoutingFormulaParameter GetInstantScoutParameter() =>
        new(GetPrice("premium_base_scouting"), GetPrice("premium_expo_scouting"));

    /// <summary>
    /// The cast cuts off the fraction, here and in the int getters below: 12.9 becomes 12. A
    /// missing constant gives 0, which makes the point price 0.
    /// </summary>
    public int GetInstantAWKnowledgePointPrice() => (int)GetPrice("aw_knowledge_point_cost");

    public int GetSingleKnowledgePointPrice() => (int)GetPrice("buy_knowledge_point");

    public int GetBuyBrokenShardPointPrice() => (int)GetPrice("buy_broken_shard");

    public int GetBaseBuyBrokenShardPointPrice() => (int)GetPrice("base_buy_broken_shard");

    public float GetSpireInflationConstant() => GetPrice("inflationConstant");

    /// <summary>
    /// Prices asked for after this are reported as undefined and come out as 0 until SetConstants
    /// is called again.
    /// </summary>
    public override void Invalidate() => prices.Clear();

    /// <summary>
    /// Looks up both names separately, so if both are missing, two errors are recorded.
    /// </summary>
    private TimeBasedFormulaParameter ByMinutes(string baseCost, string exponent) => new(GetPrice(baseCost), GetPrice(exponent));

    private float GetPrice(string name)
    {
        // TryGetValue sets price to 0 when the name is missing, so the caller goes on calculating
        // with 0 instead of failing. The error is recorded again on every such lookup.
        if (!prices.TryGetValue(name, out var price))
            ErrorTracking.RecordException("PremiumCostUndefined", $"{name} was not defined.");
        return price;
    }
}
