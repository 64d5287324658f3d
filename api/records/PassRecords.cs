/*
 * Describes two kinds of pass, each split into a fixed and a personal side.
 * RoyalPassPrizesComponentVO and SeasonPassLevelsComponentVO list the rewards as static data
 * components. RoyalPassProgressVO and SeasonPassPropertyVO are event properties that tell how far
 * the player has come.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class RoyalPassPrizesComponentVO : AbstractStaticDataComponentVO
{
    public string subtype;
    public List<RoyalPassRewardVO> royalPrizeRewards, grandPrizeRewards;
}

/// <summary>
/// Keeps separate positions for royal and grand prizes, to go with the two reward lists of
/// RoyalPassPrizesComponentVO.
/// </summary>
public sealed class RoyalPassProgressVO : AbstractSeasonalEventPropertyVO
{
    public int currentRoyalPrizeIndex;
    public bool isRoyalPrizeClaimable;
    public int currentGrandPrizeIndex;
    public bool isGrandPrizeClaimable, hasRoyalPass;
    public int nextReachableRewardIndex;
}

public sealed class RoyalPassRewardVO : AbstractVO
{
    public RewardVO reward;
    public int delta;
    public bool iterable;
}

public sealed class SeasonPassLevelVO : AbstractVO
{
    public int requiredXp;
    public bool requiresPass;
    public List<RewardVO> rewards;
    public string subtype;
}

public sealed class SeasonPassLevelsComponentVO : AbstractStaticDataComponentVO { public List<SeasonPassLevelVO> levels; }

public sealed class SeasonPassPropertyVO : AbstractSeasonalEventPropertyVO
{
    public int nextDailyQuestsIn, nextWeeklyQuestsIn, availableWeeklyQuestRerolls, weeklyQuestsTotal, weeklyQuestsCompleted;
    public bool hasSeasonPass;
    /// <summary>
    /// Is a map and not a list of level numbers, so test for a key first: the indexer throws when
    /// it is missing.
    /// </summary>
    public Dictionary<int, int> claimedLevels;
    public int premiumNextLevel;
    public bool hasClaimedDailyChest;
    public string seasonPassOfferId;
}
