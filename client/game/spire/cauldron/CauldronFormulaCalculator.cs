using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;
using static Tessary.Client.Game.Spire.Cauldron.CauldronConstants.Calculation;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Calculates the costs and results of brews and donations. The server uses the same formulas and rounding.</summary>
public interface ICauldronFormulaCalculator
{
    /// <summary>The chance that one goblet of the brewed potion triggers an effect.</summary>
    float CalculatePotionSuccessRate(int ingredientsUsed);

    /// <summary>The chance that an effect gets its maximum strength and lasts longer than usual.</summary>
    float CalculateCriticalChance(int spellFragmentAmount, int premiumAmount);

    /// <summary>Returns the price in witch points, which may be 0. A price in premium currency follows if there is one.</summary>
    Resource[] CalculateCostsForRecipe(CauldronRecipe recipe);

    /// <summary>The price in witch points of adding the ingredient to the recipe.</summary>
    int CalculateWitchPointsCostForIngredient(CauldronIngredient ingredient, CauldronRecipe recipe);

    /// <summary>The most premium currency that the player can spend on making the potion stronger.</summary>
    int CalculatePremiumBoostLimit(int spellFragmentAmount, int spellFragmentLimit);

    /// <summary>The number of spell fragments that brings the critical chance to its maximum.</summary>
    int CalculateSpellFragmentsLimit();

    /// <summary>The effects that the brew can trigger. Empty until the potion effects are loaded.</summary>
    List<PotionEffectForecastEffect> CalculateEffectsForecast(CauldronRecipe recipe, float successRate, CauldronBoost boost);

    /// <summary>The witch points that the player gets for the next donation of a resource.</summary>
    int CalculateResourceConversionReward(int globalConversionCounter);

    /// <summary>
    /// How much of a resource the player must give for the next donation. <paramref name="conversionCounter"/> is the number of
    /// earlier donations of this resource.
    /// </summary>
    int CalculateResourceConversionCost(int conversionCounter, int amountOfResearchDiplomas);

    /// <summary>The price in witch points of all ingredients in the recipe. Premium ingredients cost no witch points.</summary>
    int CalculateWitchPointCost(CauldronRecipe recipe, bool isCalculatingWithEffects);
}

/// <remarks>Some steps must stay in single precision, because the server rounds its results in the same way.</remarks>
public sealed class CauldronFormulaCalculator(
    ICauldronConfigDataProvider config, IPotionEffectDataProvider potionEffects, IEffectsModelDataProvider effects)
    : ICauldronFormulaCalculator
{
    // Reused between calls, because the brewing screen calculates all values again after every change.
    private readonly Dictionary<CauldronIngredient, int> counts = [];
    private readonly List<double> weights = [];

    private CauldronBasicValues Values => config.CauldronBasicValues;

    private float CostFactor =>
        1 + (effects.GetFirstEffect(EffectActionName.CAULDRON_INGREDIENTS_COSTS_REDUCTION)?.Factor ?? 0);

    public float CalculatePotionSuccessRate(int ingredientsUsed) =>
        (float)Math.Min(1, Math.Pow((double)ingredientsUsed / Values.RecipeSizeLimit, Values.SoupDensityExpo));

    public float CalculateCriticalChance(int spellFragmentAmount, int premiumAmount)
    {
        var weighted = Weigh(new CauldronBoost(spellFragmentAmount, premiumAmount));
        return (float)Math.Min(Math.Pow(1 + Values.CriticalChanceGrowth, weighted) - 1, Values.CriticalChanceMax);
    }

    public Resource[] CalculateCostsForRecipe(CauldronRecipe recipe)
    {
        var points = new Resource(ResourceType.WITCH_POINTS, CalculateWitchPointCost(recipe, isCalculatingWithEffects: true));
        var premium = CalculatePremiumCost(recipe);
        return premium > 0 ? [points, new Resource(ResourceType.PREMIUM, premium)] : [points];
    }

    public int CalculatePremiumCost(CauldronRecipe recipe) => Values.PremiumIngredientCost * recipe.PremiumIngredientsCount;

    public int CalculateWitchPointCost(CauldronRecipe recipe, bool isCalculatingWithEffects)
    {
        counts.Clear();
        var factor = isCalculatingWithEffects ? CostFactor : 1;
        var position = 0;
        var sum = 0;
        foreach (var ingredient in recipe.GetListOfIngredients())
        {
            if (ingredient.IsPremium)
                continue;
            var same = counts.GetValueOrDefault(ingredient);
            sum += CostOf(position++, same, factor);
            counts[ingredient] = same + 1;
        }

        counts.Clear();
        return sum;
    }

    public int CalculateWitchPointsCostForIngredient(CauldronIngredient ingredient, CauldronRecipe recipe) =>
        CostOf(recipe.NonPremiumIngredientsCount, recipe.GetAmountOf(ingredient), CostFactor);

    public int CalculateSpellFragmentsLimit()
    {
        var weighted = Math.Log(1 + Values.CriticalChanceMax) / Math.Log(1 + Values.CriticalChanceGrowth);
        return RoundUp(Math.Pow(weighted, 1 / Values.SpellFragmentsExponent), SPELL_FRAGMENT_INCREMENT);
    }

    public int CalculatePremiumBoostLimit(int spellFragmentAmount, int spellFragmentLimit) => spellFragmentAmount == 0
        ? 0
        : RoundUp(
            ((float)spellFragmentLimit / spellFragmentAmount - 1) * Values.SpellFragmentsPremiumBaseValue, PREMIUM_INCREMENT);

    public void CalculateSpellFragmentsFactors(
        CauldronBoost boost, out double spellFragmentsBoostEffect, out double spellFragmentsDurationEffect)
    {
        var weighted = Weigh(boost);
        spellFragmentsBoostEffect = Values.SpellFragmentsBoostFactor * weighted + 1;
        spellFragmentsDurationEffect = Values.SpellFragmentsDurationFactor * weighted + 1;
    }

    public List<PotionEffectForecastEffect> CalculateEffectsForecast(
        CauldronRecipe recipe, float successRate, CauldronBoost boost)
    {
        if (recipe.IsEmpty || potionEffects.GetUnlockedPotionEffects() is not { } unlocked)
            return [];
        weights.Clear();
        foreach (var effect in unlocked)
            weights.Add(WeightOf(effect, recipe));
        var total = weights.Sum();
        CalculateSpellFragmentsFactors(boost, out var boostEffect, out var durationEffect);

        List<PotionEffectForecastEffect> forecast = [];
        foreach (var (index, effect) in unlocked.Index())
        {
            var chance = (float)(successRate / total * weights[index]);
            if (chance > 0)
                forecast.Add(new PotionEffectForecastEffect(
                    effect.Id, effect.IconId, effect.Level, chance, (float)(effect.Boost * boostEffect),
                    (int)(effect.Duration * durationEffect)));
        }

        weights.Clear();
        return forecast;
    }

    public int CalculateResourceConversionReward(int globalConversionCounter) =>
        (int)MathF.Round((float)(Values.ConversionRewardStart + Values.ConversionRewardIncrease * globalConversionCounter));

    public int CalculateResourceConversionCost(int conversionCounter, int amountOfResearchDiplomas) => (int)MathF.Round((float)(
        Values.ConversionCostStart
        * Math.Pow(1 + Values.ConversionCostIncrease, conversionCounter)
        * Math.Pow(
            Values.ConversionReductionBase,
            Math.Max(0, amountOfResearchDiplomas - Values.ConversionReductionCorrection))));

    private static int RoundUp(double amount, int increment) => increment * (int)MathF.Ceiling((float)(amount / increment));

    private int CostOf(int position, int same, float factor)
    {
        var raw = Values.IngredientBasicCost
            * Math.Pow(Values.FactorAllGrowth, position) * Math.Pow(Values.FactorSameGrowth, same);
        return (int)MathF.Floor(factor * (int)Math.Round(raw));
    }

    private double Weigh(CauldronBoost boost) => Math.Pow(
        ((double)boost.PremiumBoostAmount / Values.SpellFragmentsPremiumBaseValue + 1) * boost.SpellFragmentAmount,
        Values.SpellFragmentsExponent);

    // The weight grows linearly with the ingredients' values, and exponentially with their factors.
    private double WeightOf(IPotionEffect effect, CauldronRecipe recipe)
    {
        double value = 0, factor = 0;
        foreach (var each in effect.GetEffectCalculationValues())
        {
            var amount = config.GetIngredient(each.IngredientId) is { } ingredient ? recipe.GetAmountOf(ingredient) : 0;
            value += amount * each.Value;
            factor += amount * each.Factor;
        }

        return Math.Max(0, value * Math.Pow(FORECAST_EXPONENT_BASE, factor));
    }
}
