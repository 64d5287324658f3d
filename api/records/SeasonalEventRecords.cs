/*
 * Describes seasonal events in two halves. SeasonalEventVO is the live half, with a state, a
 * remaining time and a list of properties that hold the current values of single features.
 * SeasonalEventStaticDataVO is the fixed half, a list of components such as checkpoints,
 * currencies, intro texts and leagues. Both halves have a type and a subtype, though the latter is
 * spelled subType in one and subtype in the other.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Has further subclasses among the pass records, RoyalPassProgressVO and SeasonPassPropertyVO, so
/// code that switches over property types needs branches for them too.
/// </summary>
public class AbstractSeasonalEventPropertyVO : AbstractVO;

public sealed class CurrentIterableChestIdVO : AbstractSeasonalEventPropertyVO { public string chestId; }

public sealed class EpisodeBasedEventPropertyVO : AbstractSeasonalEventPropertyVO
{
    public int episodeNumber, nextIn, reRollPremiumCosts;
}

public sealed class LastCollectedPaybackCurrencyVO : AbstractSeasonalEventPropertyVO { public int lastPayback; }

public sealed class TotalPaybackEventPropertyVO : AbstractSeasonalEventPropertyVO { public int totalPayback; }

public class AbstractSeasonalEventVO : AbstractVO { public List<AbstractSeasonalEventPropertyVO> properties; }

public sealed class SeasonalEventVO : AbstractSeasonalEventVO
{
    public int eventId;
    public string type, subType, name, state;
    public int remainingTime;
}

public sealed class CheckpointRewardsComponentVO : AbstractStaticDataComponentVO { public List<CheckpointVO> checkpoints; }

public sealed class CheckpointVO : AbstractVO
{
    public int points;
    public List<RewardVO> rewards;
    public int guildXP;
    public bool bonus;
}

public sealed class CurrencyEventsComponentVO : AbstractStaticDataComponentVO
{
    public string id, paymentHeaderText, toolShopHeaderText;
    public List<EventCurrencyVO> currencies;
    public string treasureHint, chestOpenDescription, eventWindowPrompt, evolutionItemId, milestoneQuestGiver, mainRewardId;
    public string mainRewardType;
}

public sealed class EventCurrencyVO : AbstractVO { public string id, name, description; }

public sealed class EventIntroComponentVO : AbstractStaticDataComponentVO
{
    public string type, subtype, headline;
    public List<string> instructions;
}

/// <summary>
/// Has the same four values as EventIntroComponentVO but is no static data component, so it cannot
/// go into a components list.
/// </summary>
public sealed class EventIntroDataVO : AbstractVO { public string type, subType, headline; public List<string> instructions; }

public class EventLeagueComponentVO : AbstractStaticDataComponentVO
{
    public string type, subtype, description;
    public List<EventLeagueConfigVO> eventLeagueConfigs;
}

/// <summary>
/// Adds no fields to its base, so the runtime type is what sets it apart.
/// </summary>
public sealed class EventLeagueVO : EventLeagueComponentVO;

public sealed class EventLeagueConfigVO : AbstractVO
{
    public string name;
    public int topPercentage;
    public List<RewardVO> rewards;
}

public sealed class EventLeagueEndRewardVO : AbstractVO
{
    public string eventName, type, subtype;
    public int league;
    public string leagueName;
    public List<RewardVO> rewards;
}

/// <summary>
/// Sets one score against a list of thresholds: with minimums of 100 and 300, a score of 150 meets
/// the first and misses the second.
/// </summary>
public sealed class EventLeagueProgressVO : AbstractVO { public List<int> minimumPoints; public int currentPoints; }

public sealed class SeasonalEventStaticDataVO : AbstractVO
{
    public string type, subtype;
    /// <summary>
    /// Mixes components of different types in one list, so pick one by its runtime type and not by
    /// its position.
    /// </summary>
    public List<AbstractStaticDataComponentVO> components;
}
