using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The parameters of the cauldron's formulas. The server sends them.</summary>
public sealed class CauldronBasicValues(CauldronBasicValuesComponentVO vo)
{
    public static readonly CauldronBasicValues None = new(new());

    /// <summary>The most ingredients that one brew may hold.</summary>
    public int RecipeSizeLimit { get; } = (int)vo.ingredientsMax;

    /// <summary>The price of the first ingredient in witch points.</summary>
    public double IngredientBasicCost { get; } = vo.basicCost;

    /// <summary>Multiplies an ingredient's price once for each non-premium ingredient already in the recipe.</summary>
    public double FactorAllGrowth { get; } = vo.factorAllGrowth;

    /// <summary>Multiplies an ingredient's price once for each ingredient of the same kind already in the recipe.</summary>
    public double FactorSameGrowth { get; } = vo.factorSameGrowth;

    public int PremiumIngredientCost { get; } = (int)vo.premiumBasicCost;

    /// <summary>The exponent in the formula for a brew's success rate.</summary>
    public double SoupDensityExpo { get; } = vo.soupDensityExpo;

    /// <summary>If the player adds this amount of premium currency to a brew, each spell fragment counts as two.</summary>
    public int SpellFragmentsPremiumBaseValue { get; } = (int)vo.spellFragmentsPremium;

    public double CriticalChanceMax { get; } = vo.criticalChanceMax;

    public double CriticalChanceGrowth { get; } = vo.criticalChanceGrowth;

    public double SpellFragmentsExponent { get; } = vo.spellFragmentsExpo;

    /// <summary>How much the spell fragments in a brew raise the maximum strength of its potion effects.</summary>
    public double SpellFragmentsBoostFactor { get; } = vo.spellFragmentsBoost;

    /// <summary>How much the spell fragments in a brew raise the maximum duration of its potion effects.</summary>
    public double SpellFragmentsDurationFactor { get; } = vo.spellFragmentsDuration;

    /// <summary>How many potion effects there are in all.</summary>
    public int TotalPotionEffectsAmount { get; } = vo.totalPotionEffects;

    /// <summary>The amount that the player gives when donating a resource for the first time.</summary>
    public double ConversionCostStart { get; } = vo.conversionCostsStart;

    public double ConversionCostIncrease { get; } = vo.conversionCostsIncrease;

    /// <summary>The points that the player gets for the very first donation.</summary>
    public double ConversionRewardStart { get; } = vo.conversionRewardStart;

    public double ConversionRewardIncrease { get; } = vo.conversionRewardIncrease;

    /// <summary>
    /// Each of the player's research diplomas multiplies the costs of a donation by this factor. The first diplomas have no
    /// effect, see <see cref="ConversionReductionCorrection"/>.
    /// </summary>
    public double ConversionReductionBase { get; } = vo.conversionReductionBase;

    /// <summary>Up to this number of research diplomas, a donation costs the full amount.</summary>
    public int ConversionReductionCorrection { get; } = vo.conversionReductionCorrection;
}

public interface ICauldronBasicValuesConfigManipulator
{
    void SetCauldronBasicValues(CauldronBasicValuesComponentVO vo);
}

public interface ICauldronBasicValuesConfigModelGetter
{
    /// <summary>Null until the values are loaded.</summary>
    CauldronBasicValues? CauldronBasicValues { get; }
}

public sealed class CauldronBasicValuesConfigModel
    : InvalidatableModel, ICauldronBasicValuesConfigModelGetter, ICauldronBasicValuesConfigManipulator
{
    public CauldronBasicValues? CauldronBasicValues { get; private set; }

    public void SetCauldronBasicValues(CauldronBasicValuesComponentVO vo) => CauldronBasicValues = new CauldronBasicValues(vo);

    public override void Invalidate() => CauldronBasicValues = null;
}
