/*
 * Data holders for the cauldron: its basic values, the potion effects with their ingredients, and
 * the outcome of using a goblet. LastUsedGobletResultVO gathers that outcome in one nullable
 * record for each case, so a reader branches on which record is set. GobletEffectVO is reused for
 * a success and for both sides of a conflict.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Has the same fields as CauldronBasicValuesVO, but the two share no base that declares them. Add,
/// rename or retype a field in both, or one of the two forms will silently lose the value. Most are
/// doubles, while the count of effects and the reduction correction are ints.
/// </summary>
public sealed class CauldronBasicValuesComponentVO : AbstractStaticDataComponentVO
{
    public double basicCost, factorAllGrowth, factorSameGrowth, ingredientsMax, soupDensityExpo, premiumBasicCost;
    public double notificationTimeBeforeEnd, criticalChanceMax, criticalChanceGrowth, spellFragmentsBoost;
    public double spellFragmentsDuration, spellFragmentsExpo, spellFragmentsPremium;
    public int totalPotionEffects;
    public double conversionRewardStart, conversionRewardIncrease, conversionCostsStart, conversionCostsIncrease;
    public double conversionReductionBase;
    public int conversionReductionCorrection;
}

public sealed class CauldronBasicValuesVO : AbstractVO
{
    public double basicCost, factorAllGrowth, factorSameGrowth, ingredientsMax, soupDensityExpo, premiumBasicCost;
    public double notificationTimeBeforeEnd, criticalChanceMax, criticalChanceGrowth, spellFragmentsBoost;
    public double spellFragmentsDuration, spellFragmentsExpo, spellFragmentsPremium;
    public int totalPotionEffects;
    public double conversionRewardStart, conversionRewardIncrease, conversionCostsStart, conversionCostsIncrease;
    public double conversionReductionBase;
    public int conversionReductionCorrection;
}

public sealed class CauldronVO : AbstractVO { public int remainingTime; public string state, playerState; }

public sealed class GobletConflictVO : AbstractVO { public GobletEffectVO existingEffect, newEffect; }

public sealed class GobletEffectVO : AbstractVO
{
    public int id;
    public string potionEffectId;
    public double booster;
    public int duration;
    public bool critical;
}

public sealed class GobletFailureVO : AbstractVO
{
    public int spellFragmentsInvested, trophyGobletsLeft, spellFragmentsRefund, premiumSpellFragmentsRefund;
}

public sealed class GobletSuccessVO : AbstractVO { public GobletEffectVO gobletEffect; }

public sealed class IngredientVO : AbstractVO
{
    public string id, name;
    public int order;
    public bool isPremium;
    public string description;
}

public sealed class LastUsedGobletResultVO : AbstractVO
{
    /// <summary>
    /// Nothing in the type forces exactly one of the three to be set, so test each for null and
    /// handle the case where none is.
    /// </summary>
    public GobletSuccessVO success;
    public GobletFailureVO failure;
    public GobletConflictVO conflict;
    public int gobletsLeft;
}

/// <summary>
/// Both numbers are ints, so a quotient of them drops its fraction: 3 / 2 gives 1. Convert to
/// double first if the fraction matters.
/// </summary>
public sealed class PotionEffectIngredientVO : AbstractVO { public string id; public int value, factor; }

public sealed class PotionEffectVO : AbstractVO
{
    public string id, iconId;
    public int diplomasRequired;
    public double boost;
    public int duration;
    public string state;
    public int level;
    public string name, techName, description;
    public List<PotionEffectIngredientVO> potionEffectIngredients;
    public int witchPointsInvested, upgradeCost;
    /// <summary>
    /// Reads 0 when not sent, so 0 alone does not show whether a next level exists.
    /// </summary>
    public double nextBoost;
    public int nextDuration;
}

public sealed class ResourceConverterVO : AbstractVO { public string resourceId; public int counter; }
