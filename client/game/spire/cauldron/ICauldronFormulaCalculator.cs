using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What brews and donations cost and promise. The server reckons the same way, rounding included.</summary>
public interface ICauldronFormulaCalculator
{
    /// <summary>The chance that a goblet triggers any effect.</summary>
    float CalculatePotionSuccessRate(int ingredientsUsed);

    /// <summary>The chance that a triggered effect is as strong as it can be, and lasts longer.</summary>
    float CalculateCriticalChance(int spellFragmentAmount, int premiumAmount);

    /// <summary>Witch points first, even if there are none, then premium currency if any is needed.</summary>
    Resource[] CalculateCostsForRecipe(CauldronRecipe recipe);

    /// <summary>The witch points for adding that ingredient next.</summary>
    int CalculateWitchPointsCostForIngredient(CauldronIngredient ingredient, CauldronRecipe recipe);

    /// <summary>The premium amount that gives these fragments the weight of the limit.</summary>
    int CalculatePremiumBoostLimit(int spellFragmentAmount, int spellFragmentLimit);

    /// <summary>With that many the critical chance is at its maximum.</summary>
    int CalculateSpellFragmentsLimit();

    /// <summary>In the order of the potion effects; empty until they are loaded.</summary>
    List<PotionEffectForecastEffect> CalculateEffectsForecast(CauldronRecipe recipe, float successRate, CauldronBoost boost);

    /// <summary>The witch points for one more donation.</summary>
    int CalculateResourceConversionReward(int globalConversionCounter);

    /// <summary>What one more donation of a resource takes of it.</summary>
    int CalculateResourceConversionCost(int conversionCounter, int amountOfResearchDiplomas);

    /// <summary>Of the ingredients that cost no premium currency.</summary>
    int CalculateWitchPointCost(CauldronRecipe recipe, bool isCalculatingWithEffects);
}
