using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronBasicValues(CauldronBasicValuesComponentVO vo) : ICauldronBasicValues
{
    public int RecipeSizeLimit { get; } = (int)vo.ingredientsMax;
    public double IngredientBasicCost { get; } = vo.basicCost;
    public double FactorAllGrowth { get; } = vo.factorAllGrowth;
    public double FactorSameGrowth { get; } = vo.factorSameGrowth;
    public int PremiumIngredientCost { get; } = (int)vo.premiumBasicCost;
    public double SoupDensityExpo { get; } = vo.soupDensityExpo;
    public int SpellFragmentsPremiumBaseValue { get; } = (int)vo.spellFragmentsPremium;
    public double CriticalChanceMax { get; } = vo.criticalChanceMax;
    public double CriticalChanceGrowth { get; } = vo.criticalChanceGrowth;
    public double SpellFragmentsExponent { get; } = vo.spellFragmentsExpo;
    public double SpellFragmentsBoostFactor { get; } = vo.spellFragmentsBoost;
    public double SpellFragmentsDurationFactor { get; } = vo.spellFragmentsDuration;
    public int TotalPotionEffectsAmount { get; } = vo.totalPotionEffects;
    public double ConversionCostStart { get; } = vo.conversionCostsStart;
    public double ConversionCostIncrease { get; } = vo.conversionCostsIncrease;
    public double ConversionRewardStart { get; } = vo.conversionRewardStart;
    public double ConversionRewardIncrease { get; } = vo.conversionRewardIncrease;
    public double ConversionReductionBase { get; } = vo.conversionReductionBase;
    public int ConversionReductionCorrection { get; } = vo.conversionReductionCorrection;
}
