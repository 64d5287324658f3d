/*
 * Data holders for boosts, culture, effects and relics. An effect is split in two: EffectConfigVO
 * describes what it does, with its display metadata nested inside, and EffectVO is an instance
 * with an owner, level, stage and remaining time. The formatting and calculation names are plain
 * strings that nothing here interprets.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class ActiveBoostVO : AbstractVO { public string resource; public List<BoostSourceVO> sources; }

public class BoostSourceVO : AbstractVO { public string category, modifier; public double value; }

/// <summary>
/// Adds the id of one building to a boost source. ActiveBoostVO.sources is typed by the base, so
/// the id is reached through a type test.
/// </summary>
public sealed class LocalBoostSourceVO : BoostSourceVO { public int cityMapEntityId; }

public sealed class CityCultureVO : AbstractVO
{
    public int currentCultureLevel, currentCulture, currentCultureDemand, neededForNextLevel, neededForCurrentLevel;
    public double currentProductionModifier;
    public int neighbourlyHelpCultureBonus, spellFactor;
    public List<int> cultureBonusLevels, requiredCultureBonusLevels;
}

public sealed class EffectConfigMetadataTooltipRowVO : AbstractVO
{
    /// <summary>
    /// The value is text here, so any arithmetic on it needs parsing first.
    /// </summary>
    public string title, format, calculator, iconId, value;
    public bool boosted;
}

public sealed class EffectConfigMetadataTooltipVO : AbstractVO
{
    public string effectConfigId, title, titleIconId, description;
    public List<EffectConfigMetadataTooltipRowVO> rows;
}

public sealed class EffectConfigMetadataVO : AbstractVO
{
    public string iconId, name, shortName, format, calculator;
    public bool boosted;
}

public sealed class EffectConfigVO : AbstractVO
{
    public int effectId;
    public string action;
    public List<string> origins, targets;
    public string modifier;
    /// <summary>
    /// Keys are ints, but JSON property names are text, so "3" is converted on reading. A level or
    /// stage need not have an entry; look it up with TryGetValue.
    /// </summary>
    public Dictionary<int, double> values, valuesStages;
    public int duration;
    public string type, source;
    public EffectConfigMetadataVO metadata;
    public int relatedEffectId;
    public string proxyBuildingId;
    /// <summary>
    /// Null and an empty list are different states of this field, so handle both before searching
    /// it.
    /// </summary>
    public List<string> allowedSpells;
}

public sealed class EffectCounterVO : AbstractVO { public string ownerId; public int effectId, counter; }

public sealed class EffectSourceVO : AbstractVO { public string name; public double value; }

public sealed class EffectVO : AbstractVO
{
    public int confId;
    public string actionId;
    public int level, stage;
    public string ownerId, owner;
    /// <summary>
    /// A 0 can also mean that the field was absent, so look at permanent as well before treating
    /// the effect as over.
    /// </summary>
    public int remainingTime;
    public bool permanent;
    public string type;
}

public sealed class NewAwEffectVO : AbstractVO { public string featureId; public int oldEffectId, newEffectId; }

public sealed class ProductionBoostVO : AbstractVO { public double boost; public int relics_needed; }

public sealed class RelicBoostGoodVO : AbstractVO { public string good_id, relic_id, good_type, quality; }

public sealed class RelicVO : AbstractVO
{
    public string relic_id;
    public int amount;
    public bool boosts;
    public int chain, quality;
}

public sealed class TreasureVO : AbstractVO { public bool isFirstTime; public string type; }
