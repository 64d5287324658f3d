/*
 * Describes the player's run through the Spire: rounds, encounters, diplomacy and rankings.
 * SpireVO is the state of the current map, with the last completed point and the states of its
 * points. SpireEncounterVO describes one point and holds data for a fight, such as enemy waves, as
 * well as for diplomacy, such as slots and costs. SpireDiplomacyVO then tracks a diplomacy turn by
 * turn.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Adds nothing to BattleStateVO. SpireBattleStateVO doesn't either, and neither derives from the
/// other, so a test for one never matches the other.
/// </summary>
public sealed class InstantSpireBattleResultVO : BattleStateVO;

public sealed class SeasonalEventPointsArchiveSpentVO : AbstractVO { public int points; }

public sealed class SeasonalEventPointsArchiveVO : AbstractVO { public int points, size, pointsToUnlock; }

public sealed class SpireBattleStateVO : BattleStateVO;

public sealed class SpireDiplomacyChosenOptionVO : AbstractVO { public string goodId; public int slot; }

public sealed class SpireDiplomacySlotHistoryVO : AbstractVO { public string result, goodId; public int turn; }

/// <summary>
/// Collects the attempts for one slot, where each history entry has the good that was tried, the
/// turn and the result.
/// </summary>
public sealed class SpireDiplomacySlotVO : AbstractVO { public List<SpireDiplomacySlotHistoryVO> history; public int slot; }

public sealed class SpireDiplomacyVO : AbstractVO
{
    public int pointId, turn, totalTurns;
    public List<SpireDiplomacySlotVO> slots;
    public string state;
    public int costsExtraTurn;
}

public sealed class SpireEncounterVO : AbstractVO
{
    public List<BattleEnemyWaveVO> enemyWaves;
    public int pointId, squadSize;
    public List<UnitPremiumCostVO> unitCosts;
    public CityResourceVO costOptions;
    public int slotsNumber, basicCosts, mysteryChestDropChance, orbs;
    public double discount;
}

public sealed class SpireLastCompletedPointVO : AbstractVO { public int pointId, level; }

public sealed class SpirePlayerRankingVO : AbstractVO
{
    public int playerId, guildContribution;
    public List<SpireProgressVO> progress;
}

/// <summary>
/// Covers one level, so a player's total is the sum over SpirePlayerRankingVO.progress: 10
/// encounters on one level and 4 on the next make 14.
/// </summary>
public sealed class SpireProgressVO : AbstractVO { public int level, numCompletedEncounters; }

public sealed class SpireRankingVO : AbstractVO { public int guildId, orbs; public List<SpirePlayerRankingVO> players; }

/// <summary>
/// Holds what coming, running and ended rounds have in common; times, points and rewards are left
/// to the subclasses.
/// </summary>
public class SpireRoundVO : AbstractVO { public int index, orbs; public string subtype; }

public sealed class ComingSpireRoundVO : SpireRoundVO { public int reappearsIn; }

/// <summary>
/// Is the base of LastSpireRoundVO, so test for that type first; a check for this class matches
/// both and would hide the rewards.
/// </summary>
public class EndedSpireRoundVO : SpireRoundVO { public int archivePoints, numParticipants, totalParticipants; }

public sealed class LastSpireRoundVO : EndedSpireRoundVO { public List<RewardVO> rewards; }

public sealed class RunningSpireRoundVO : SpireRoundVO
{
    public SpireLastCompletedPointVO lastCompletedPoint;
    public int remainingTime;
}

public sealed class SpireRunningDiplomacyVO : AbstractVO { public int spireId, pointId; }

public sealed class SpireStateVO : AbstractVO
{
    public int eventId;
    public string state;
    public int remainingTime;
}

public sealed class SpireVO : AbstractVO
{
    public string mapId;
    public int level, lastCompletedPointId;
    public List<SpireMapPointStateVO> points;
    public int gateRemainingTime, gateTotalTime;
    public List<SpireMysteryChestVO> mysteryChests;
    public SeasonalEventPointsArchiveSpentVO pointsArchiveSpent;
}
