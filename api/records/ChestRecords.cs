/*
 * Data holders for chests: what they are, when they open, what they cost and what they give. These
 * facts sit in separate records that repeat the string chestId, which matches the type of
 * ChestVO.id, so a full view of one chest is a join over several lists. Nothing here guarantees
 * that each list has an entry for a chest.
 */
#nullable disable

namespace Tessary.Api.Records;

public class ChestConditionVO : AbstractVO { public string chestId, type; public int value; }

/// <summary>
/// Inherits chestId, type and value. In a list of ChestConditionVO, a type test is needed before
/// mergeableId can be read.
/// </summary>
public sealed class ChestMergeableConditionVO : ChestConditionVO { public string mergeableId; }

/// <summary>
/// Adds nothing to its base, so its class name is what marks the condition.
/// </summary>
public sealed class ChestSeasonPassConditionVO : ChestConditionVO;

public sealed class ChestConditionsComponentVO : AbstractStaticDataComponentVO { public List<ChestConditionVO> conditions; }

public sealed class ChestCostsComponentVO : AbstractStaticDataComponentVO { public List<ChestCostsVO> chestCosts; }

public sealed class ChestCostsVO : AbstractVO
{
    public string chestId;
    public CityResourceVO costs;
    public int premiumCostPerOne, tier;
}

public sealed class ChestPayInContributionVO : AbstractVO { public string chestId; public int amount; }

public sealed class ChestPayInPlayerContributionVO : AbstractVO
{
    public BasePlayerVO player;
    public List<ChestPayInContributionVO> contributions;
}

public sealed class ChestPayInProgressVO : AbstractVO
{
    public string chestId;
    /// <summary>
    /// A missing maxValue is 0, so check it before dividing to get a progress ratio.
    /// </summary>
    public int currentValue, maxValue;
    public ChestCostsVO costs;
    public List<RewardVO> rewards;
}

public sealed class ChestRewardGroupVO : AbstractVO { public List<RewardVO> openedChestRewards, grandPrizeRewards; }

public sealed class ChestRewardVO : AbstractVO { public List<RewardVO> rewards; public string chestId; }

public sealed class ChestRewardsComponentVO : AbstractStaticDataComponentVO { public List<ChestRewardVO> rewards; }

public sealed class ChestRotationVO : AbstractVO { public string chestId, eventSubType; public int slotOrder; }

public sealed class ChestVO : AbstractVO
{
    public string id, name, description, type, subType;
    public int size;
    public bool iterable;
}

public sealed class ChestsComponentVO : AbstractStaticDataComponentVO { public List<ChestVO> chests; }
