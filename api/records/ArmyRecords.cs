/*
 * Data holders that describe unit types, squads, abilities and the costs of units. Units are
 * linked to their type by string ids such as unitTypeId, which nothing here checks against the
 * list of types.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class AbilityVO : AbstractVO
{
    public string id;
    public int value;
    public string mainType, activationType;
    public int target, duration;
    public string name, description, iconAsset;
}

public sealed class ArmyDetailsVO : AbstractVO
{
    public List<string> availableUnitTypeIds;
    public List<UnitSquadVO> unitSquads;
    /// <summary>
    /// A number missing from the JSON reads as 0, and integer division by a cluster size of 0
    /// throws.
    /// </summary>
    public int maxHitpointsReference, maxBaseDamageReference, maxUnitWeightReference, baseClusterSize, battleClusterSize;
    public int trainingClusterSize, premiumTrainingCosts;
}

public sealed class BattleUnitTypeVO : AmfAbstractCustomSerializedVO
{
    public string unitTypeId, unitAssetName, unitClass, unitClassName, name;
    public int hitpoints, range, initiative;
    public double movementPoints;
    public int baseDamage;
    /// <summary>
    /// Both maps can be null as a whole, and the indexer throws for an absent key, so use
    /// TryGetValue after a null check.
    /// </summary>
    public Dictionary<string, int> attackBonus, defenseBonus;
    public int points, unitWeight;
    public double damageRange;
    public string description;
    public CityResourceVO requirements;
    public int trainingTime;
    public string race, origin;
    public int retaliation, order;
    public string upgradedFromTypeId, baseName;
    public List<string> specialAbilities;
    public Dictionary<string, int> strengths;
}

/// <summary>
/// Here unitId is an int, while in UnitPremiumCostVO it is a string, so the two cannot be compared
/// directly.
/// </summary>
public sealed class RevivedUnitVO : AbstractVO { public int unitId, aliveUnits, premiumCost; }

public sealed class UnitPremiumCostVO : AbstractVO { public int cost; public string unitId; }

public sealed class UnitSquadVO : AbstractVO { public string unitTypeId; public int size; }
