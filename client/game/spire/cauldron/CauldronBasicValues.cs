using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What the server sets the cauldron's formulas with.</summary>
public sealed class CauldronBasicValues(CauldronBasicValuesComponentVO vo)
{
    public static readonly CauldronBasicValues None = new(new());

    /// <summary>The most ingredients that one brew may hold.</summary>
    public int RecipeSizeLimit { get; } = (int)vo.ingredientsMax;

    /// <summary>Witch points for the first ingredient.</summary>
    public double IngredientBasicCost { get; } = vo.basicCost;

    /// <summary>Multiplies the cost for each ingredient that is in the recipe already.</summary>
    public double FactorAllGrowth { get; } = vo.factorAllGrowth;

    /// <summary>Multiplies it once more for each of the same kind.</summary>
    public double FactorSameGrowth { get; } = vo.factorSameGrowth;

    public int PremiumIngredientCost { get; } = (int)vo.premiumBasicCost;

    /// <summary>The exponent of the success rate's curve.</summary>
    public double SoupDensityExpo { get; } = vo.soupDensityExpo;

    /// <summary>The premium amount that doubles the weight of the spell fragments.</summary>
    public int SpellFragmentsPremiumBaseValue { get; } = (int)vo.spellFragmentsPremium;

    public double CriticalChanceMax { get; } = vo.criticalChanceMax;

    public double CriticalChanceGrowth { get; } = vo.criticalChanceGrowth;

    public double SpellFragmentsExponent { get; } = vo.spellFragmentsExpo;

    /// <summary>How much the weighted fragments raise the greatest strength.</summary>
    public double SpellFragmentsBoostFactor { get; } = vo.spellFragmentsBoost;

    /// <summary>How much they raise the longest duration.</summary>
    public double SpellFragmentsDurationFactor { get; } = vo.spellFragmentsDuration;

    /// <summary>How many potion effects there are in all.</summary>
    public int TotalPotionEffectsAmount { get; } = vo.totalPotionEffects;

    /// <summary>What the first donation takes of a resource.</summary>
    public double ConversionCostStart { get; } = vo.conversionCostsStart;

    public double ConversionCostIncrease { get; } = vo.conversionCostsIncrease;

    /// <summary>The witch points for the first donation of all.</summary>
    public double ConversionRewardStart { get; } = vo.conversionRewardStart;

    public double ConversionRewardIncrease { get; } = vo.conversionRewardIncrease;

    /// <summary>Multiplies the cost of a donation for each research diploma beyond the correction.</summary>
    public double ConversionReductionBase { get; } = vo.conversionReductionBase;

    /// <summary>How many research diplomas do not make donations cheaper yet.</summary>
    public int ConversionReductionCorrection { get; } = vo.conversionReductionCorrection;
}

public interface ICauldronBasicValuesConfigManipulator
{
    void SetCauldronBasicValues(CauldronBasicValuesComponentVO vo);
}

public interface ICauldronBasicValuesConfigModelGetter
{
    /// <summary>Null while they are not loaded.</summary>
    CauldronBasicValues? CauldronBasicValues { get; }
}

public sealed class CauldronBasicValuesConfigModel
    : InvalidatableModel, ICauldronBasicValuesConfigModelGetter, ICauldronBasicValuesConfigManipulator
{
    public CauldronBasicValues? CauldronBasicValues { get; private set; }

    public void SetCauldronBasicValues(CauldronBasicValuesComponentVO vo) => CauldronBasicValues = new CauldronBasicValues(vo);

    public override void Invalidate() => CauldronBasicValues = null;
}
