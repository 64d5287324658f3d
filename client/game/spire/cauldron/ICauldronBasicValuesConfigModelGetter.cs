/*
 * Gives access to the cauldron's configured numbers without null checks at each call. An
 * implementer only has to supply CauldronBasicValues; the methods are default implementations that
 * read it anew on each call, so newly loaded values count at once. Being default interface
 * members, they are called through the interface type.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The basic values one by one. All are 0 while none are loaded.</summary>
public interface ICauldronBasicValuesConfigModelGetter
{
    /// <summary>Null while they are not loaded.</summary>
    ICauldronBasicValues? CauldronBasicValues { get; }

    /// <summary>
    /// The fallback of 0 means no room: a CauldronRecipe created with it is full at once and
    /// ignores added ingredients.
    /// </summary>
    int GetRecipeSizeLimit() => CauldronBasicValues?.RecipeSizeLimit ?? 0;

    double GetIngredientBasicCost() => CauldronBasicValues?.IngredientBasicCost ?? 0;

    double GetFactorAllGrowth() => CauldronBasicValues?.FactorAllGrowth ?? 0;

    double GetFactorSameGrowth() => CauldronBasicValues?.FactorSameGrowth ?? 0;

    /// <summary>
    /// A result of 0 does not tell a free ingredient from values not yet loaded; check
    /// CauldronBasicValues for null where that matters.
    /// </summary>
    int GetPremiumIngredientCost() => CauldronBasicValues?.PremiumIngredientCost ?? 0;

    double GetSoupDensityExpo() => CauldronBasicValues?.SoupDensityExpo ?? 0;

    int GetSpellFragmentsPremiumBaseValue() => CauldronBasicValues?.SpellFragmentsPremiumBaseValue ?? 0;

    double GetCriticalChanceMax() => CauldronBasicValues?.CriticalChanceMax ?? 0;

    double GetCriticalChanceGrowth() => CauldronBasicValues?.CriticalChanceGrowth ?? 0;

    double GetSpellFragmentsExponent() => CauldronBasicValues?.SpellFragmentsExponent ?? 0;

    double GetSpellFragmentsBoostFactor() => CauldronBasicValues?.SpellFragmentsBoostFactor ?? 0;

    double GetSpellFragmentsDurationFactor() => CauldronBasicValues?.SpellFragmentsDurationFactor ?? 0;

    int GetTotalPotionEffectsAmount() => CauldronBasicValues?.TotalPotionEffectsAmount ?? 0;

    double GetConversionCostStart() => CauldronBasicValues?.ConversionCostStart ?? 0;

    double GetConversionCostIncrease() => CauldronBasicValues?.ConversionCostIncrease ?? 0;

    double GetConversionRewardStart() => CauldronBasicValues?.ConversionRewardStart ?? 0;

    double GetConversionRewardIncrease() => CauldronBasicValues?.ConversionRewardIncrease ?? 0;

    double GetConversionReductionBase() => CauldronBasicValues?.ConversionReductionBase ?? 0;

    int GetConversionReductionCorrection() => CauldronBasicValues?.ConversionReductionCorrection ?? 0;
}
