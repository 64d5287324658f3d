/*
 * Turns waiting times, knowledge points, units to heal and missing shards into diamond prices.
 * Prices for time go through the nested Formulas, which fetches its parameters from the constants
 * model once, when it is constructed. Prices per point or shard read the model at each call
 * instead. The formulas are created at the first price request or when the city has loaded for the
 * first time, and that load replaces a set created earlier.
 */
using Tessary.Client.Core.Frame.Formulas;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Game.Army;

namespace Tessary.Client.Game.Shop.Premium;

/// <summary>Calculates prices in diamonds. The seconds are the time that the player would otherwise have to wait.</summary>
public interface IPremiumCostsCalculator
{
    int GetInstantFinishConstructionCosts(int seconds);
    int GetInstantFinishProductionCosts(int seconds);
    int GetInstantTrainingCosts(int seconds);
    int BuyKnowledgePointsCosts(int amount);
    int BuyInstantAwKpCosts(int amount);
    int GetUnitHealingCosts(IUnitConfig unit, int amount);
    int GetPayBrokenShardsCosts(int missingShards);
    int GetInstantFinishCraftingCosts(RemainingTime remainingTime);
    int GetInstantFinishPortalConstructsCosts(int seconds);
    int GetInstantOpenSpireGateCosts(int seconds);
    int GetInstantFinishMerchantCooldownCosts(int seconds);
    int GetInstantFinishScoutingCosts(int seconds);
    int GetMergeGameSkipOrderCosts(int seconds);
}

public sealed class PremiumCostsCalculator : SignalSubscriber, IPremiumCostsCalculator
{
    private readonly IPremiumConstantsModel constants;
    private readonly IUnitsTrainingModelDataProvider training;
    private Formulas? formulas;

    public PremiumCostsCalculator(
        IPremiumConstantsModel constants, IUnitsTrainingModelDataProvider training, CityScenesLoadingFinishedSignal cityLoaded)
    {
        this.constants = constants;
        this.training = training;
        Subscribe(cityLoaded, OnCityLoaded);
    }

    /// <summary>
    /// Creates the formulas on demand, so a price can be requested before the city has loaded. The
    /// constants model must already be able to give its parameters by then.
    /// </summary>
    private Formulas Current => formulas ??= new Formulas(constants);

    public int GetInstantFinishConstructionCosts(int seconds) => Current.Construction.Calculate(seconds);

    public int GetInstantFinishProductionCosts(int seconds) => Current.Production.Calculate(seconds);

    public int GetInstantTrainingCosts(int seconds) => Current.Training.Calculate(seconds);

    /// <summary>
    /// Grows in proportion to the amount. The price per point is read at each call, so a change in
    /// the constants takes effect at once, unlike in the timed prices.
    /// </summary>
    public int BuyKnowledgePointsCosts(int amount) => amount * constants.GetSingleKnowledgePointPrice();

    public int BuyInstantAwKpCosts(int amount) => amount * constants.GetInstantAWKnowledgePointPrice();

    /// <summary>
    /// Healing is priced by the time it would take to train the same units, but with its own
    /// formula parameter.
    /// </summary>
    public int GetUnitHealingCosts(IUnitConfig unit, int amount) =>
        Current.Healing.Calculate(training.UnitsTrainingTime(unit, amount));

    /// <summary>
    /// A base price plus a price for each shard: with a base of 10 and 5 per shard, 3 missing
    /// shards cost 25. Zero missing shards still give the base price.
    /// </summary>
    public int GetPayBrokenShardsCosts(int missingShards) =>
        constants.GetBaseBuyBrokenShardPointPrice() + missingShards * constants.GetBuyBrokenShardPointPrice();

    public int GetInstantFinishCraftingCosts(RemainingTime remainingTime) =>
        Current.Crafting.Calculate(remainingTime.GetRemainingWholeSeconds());

    public int GetInstantFinishPortalConstructsCosts(int seconds) => Current.PortalConstructs.Calculate(seconds);

    public int GetInstantOpenSpireGateCosts(int seconds) => Current.SpireGate.Calculate(seconds);

    public int GetInstantFinishMerchantCooldownCosts(int seconds) => Current.MerchantCooldown.Calculate(seconds);

    public int GetInstantFinishScoutingCosts(int seconds) => Current.Scouting.Calculate(seconds);

    public int GetMergeGameSkipOrderCosts(int seconds) => Current.OrderCooldown.Calculate(seconds);

    /// <summary>
    /// Rebuilds the formulas even if an earlier request has created them, so that their parameters
    /// are fetched again. Later loads, where isFirstTime is false, keep the existing set.
    /// </summary>
    private void OnCityLoaded(bool isFirstTime)
    {
        if (isFirstTime)
            formulas = new Formulas(constants);
    }

    /// <summary>
    /// The initialisers fetch every parameter during construction, so one instance keeps the set it
    /// started with. Scouting has a formula type of its own; the others share one type and differ
    /// only in their parameter.
    /// </summary>
    private sealed class Formulas(IPremiumConstantsModel constants)
    {
        public InstantFinishFormula Construction { get; } = new(constants.GetInstantConstructionParameter());
        public InstantFinishFormula Production { get; } = new(constants.GetInstantProductionParameter());
        public InstantFinishFormula Training { get; } = new(constants.GetInstantTrainingParameter());
        public InstantFinishFormula Healing { get; } = new(constants.GetUnitHealingParameter());
        public InstantFinishFormula Crafting { get; } = new(constants.GetInstantCraftingParameter());
        public InstantFinishFormula PortalConstructs { get; } = new(constants.GetInstantPortalConstructsParameter());
        public InstantFinishFormula SpireGate { get; } = new(constants.GetInstantOpenSpireGateParameter());
        public InstantFinishScoutingFormula Scouting { get; } = new(constants.GetInstantScoutParameter());
        public InstantFinishFormula MerchantCooldown { get; } = new(constants.GetInstantFinishMerchantCooldownParameter());
        public InstantFinishFormula OrderCooldown { get; } = new(constants.GetMergeEventOrderCooldownParameter());
    }
}
