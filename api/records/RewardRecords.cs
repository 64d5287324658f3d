/*
 * Builds on RewardVO, the id, type and amount that events, shops and rankings pass around. The
 * subclasses add details such as a chance or an old and a new value, and fit into a list of
 * RewardVO.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class FlexibleRewardContainerVO : AbstractVO { public string id; public List<RewardVO> rewards; }

public class RewardVO : AbstractVO
{
    public string id, type, subType;
    public int amount;
    public string buildingId;
}

public sealed class DailyRewardVO : RewardVO { public int iterations; }

public sealed class IntermediateRewardVO : RewardVO { public string eventSubType; public int requiredPayback; }

public sealed class ModifierRewardVO : RewardVO { public double oldValue, newValue; }

public sealed class QuestRewardVO : RewardVO
{
    public string iconType;
    public bool hidden;
    public int quest_id;
    public bool random;
    /// <summary>
    /// Can hold many amounts at once, beside the single amount that is inherited.
    /// </summary>
    public CityResourceVO resources;
}

public sealed class ResearchRewardVO : RewardVO { public string value; }

/// <summary>
/// An int holds whole percents, so a chance of 12.5 would not fit.
/// </summary>
public sealed class RewardChanceVO : RewardVO { public int percentage; }

public sealed class WeightedRewardVO : AbstractVO { public List<RewardChanceVO> chances; public string id; }

public sealed class WeightedRewardsComponentVO : AbstractStaticDataComponentVO { public List<WeightedRewardVO> weightedRewards; }
