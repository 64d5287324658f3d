/*
 * Data holders for a battle, nested from the outside in. BattleRealmVO joins the map, the two
 * sides and a BattleRealmStateVO, which in turn holds the units, the active unit, the round and
 * the history of steps. BattleStateVO wraps the same state type with wave counts and revive costs.
 * No class here checks that ids such as activeUnitId match a listed unit.
 */
#nullable disable

namespace Tessary.Api.Records;

public class AbstractBattleTypeVO : AmfAbstractCustomSerializedVO { public int attackerPlayerId, defenderPlayerId; }

public class AbstractUnitVO : AmfAbstractCustomSerializedVO
{
    public int unitId, ownerId, currentHitpoints;
    public BattleUnitTypeVO unitType;
    public int amountOfUnits;
}

public sealed class BattleUnitVO : AbstractUnitVO
{
    public int teamFlag;
    public PositionVO pos, startpos;
    /// <summary>
    /// A double, unlike the int currentHitpoints. Dividing 50 by 200.0 therefore gives 0.25 and not
    /// 0, but a missing start value gives infinity or NaN instead of an exception.
    /// </summary>
    public double startHitpoints;
    public int lastRetaliationRound, teamInitiative, startAmountOfUnits, lostUnitsLastAttack, squadDamage, clusterSize;
    public Dictionary<string, UnitBuffVO> activeBuffs;
    public int retaliations, amountOfHealedUnits;
}

public sealed class BattleEnemyWaveVO : AbstractVO { public List<UnitSquadVO> army; public int squadSize, waveIndex; }

public sealed class BattleMapObstacleVO : AmfAbstractCustomSerializedVO
{
    public string id;
    public int x_position, y_position, rotation;
}

public sealed class BattleMapTerrainTypeVO : AmfAbstractCustomSerializedVO { public string typeId; public int movementCosts; }

public sealed class BattleMapVO : AmfAbstractCustomSerializedVO
{
    public int width, height;
    /// <summary>
    /// A list of lists, so rows need not have equal lengths, and nothing here ties their sizes to
    /// width and height. Check both indexes against the lists themselves.
    /// </summary>
    public List<List<BattleMapTerrainTypeVO>> tiles;
    public List<BattleMapObstacleVO> mapObstacles;
}

public sealed class BattleRealmStateVO : AmfAbstractCustomSerializedVO
{
    public List<BattleStepVO> stepHistory;
    public int surrenderBit, winnerBit;
    public List<BattleUnitVO> unitsOrder;
    public int activeUnitId, round;
    public double distance_scale_factor;
}

public sealed class BattleRealmVO : AmfAbstractCustomSerializedVO
{
    public int battleId;
    public BattleMapVO map;
    public AbstractBattleTypeVO battleType;
    /// <summary>
    /// The player ids also exist in battleType, and no code here keeps the two pairs equal. Set
    /// both when building a realm.
    /// </summary>
    public int attackerPlayerId, defenderPlayerId, startTime;
    public BattleRealmStateVO state;
}

public class BattleStateVO : AbstractVO
{
    public BattleRealmStateVO state;
    public int battleId, completedWave, totalWaves;
    /// <summary>
    /// JSON property names are text, so a key such as "2" has to be converted to the int 2, and a
    /// key that is not a number cannot be stored.
    /// </summary>
    public Dictionary<int, int> reviveCosts;
}

/// <summary>
/// Extends the normal battle state, so code that accepts a BattleStateVO also accepts this result,
/// but must test the type to reach encounter_result.
/// </summary>
public sealed class InstantBattleResultVO : BattleStateVO { public UnlockEncounterResultVO encounter_result; }

public sealed class BattleStepVO : AmfAbstractCustomSerializedVO
{
    public int unitId;
    public List<PositionVO> path;
    public int attackedUnitId, dealtDamage, attackModifier, attackedUnitHitpoints, unitHitpoints, retaliationDamage;
    public int retaliationAttackModifier;
    public bool didRetaliate;
    public int round, amountOfUnits, attackedAmountOfUnits, killedUnits, lostUnits;
    public Dictionary<string, UnitBuffVO> targetNewBuffs;
}

public class PositionVO : AbstractVO { public int x, y; }

/// <summary>
/// Can stand wherever a PositionVO is expected, and then reports "AIPositionVO" as its class, not
/// "PositionVO".
/// </summary>
public sealed class AIPositionVO : PositionVO { public int field_priority; }

public sealed class RunningBattleVO : AbstractVO { public string type, state; public int battleId; }

public sealed class UnitBuffVO : AmfAbstractCustomSerializedVO
{
    public string mainType, buffType;
    public double value;
    public int duration;
    public string name, description, descriptionActive, iconAssetName;
}
