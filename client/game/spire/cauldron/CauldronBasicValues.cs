using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What the server sets the cauldron's formulas with.</summary>
public interface ICauldronBasicValues
{
    /// <summary>The most ingredients that one brew may hold.</summary>
    int RecipeSizeLimit { get; }

    /// <summary>Witch points for the first ingredient.</summary>
    double IngredientBasicCost { get; }

    /// <summary>Multiplies the cost for each ingredient that is in the recipe already.</summary>
    double FactorAllGrowth { get; }

    /// <summary>Multiplies it once more for each of the same kind.</summary>
    double FactorSameGrowth { get; }

    int PremiumIngredientCost { get; }

    /// <summary>The exponent of the success rate's curve.</summary>
    double SoupDensityExpo { get; }

    /// <summary>The premium amount that doubles the weight of the spell fragments.</summary>
    int SpellFragmentsPremiumBaseValue { get; }

    double CriticalChanceMax { get; }

    double CriticalChanceGrowth { get; }

    double SpellFragmentsExponent { get; }

    /// <summary>How much the weighted fragments raise the greatest strength.</summary>
    double SpellFragmentsBoostFactor { get; }

    /// <summary>How much they raise the longest duration.</summary>
    double SpellFragmentsDurationFactor { get; }

    /// <summary>How many potion effects there are in all.</summary>
    int TotalPotionEffectsAmount { get; }

    /// <summary>What the first donation takes of a resource.</summary>
    double ConversionCostStart { get; }

    double ConversionCostIncrease { get; }

    /// <summary>The witch points for the first donation of all.</summary>
    double ConversionRewardStart { get; }

    double ConversionRewardIncrease { get; }

    /// <summary>Multiplies the cost of a donation for each research diploma beyond the correction.</summary>
    double ConversionReductionBase { get; }

    /// <summary>How many research diplomas do not make donations cheaper yet.</summary>
    int ConversionReductionCorrection { get; }
}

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
