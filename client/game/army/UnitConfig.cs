using System.Globalization;
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Army;

/// <summary>One level of one type of unit.</summary>
public interface IUnitConfig
{
    string Id { get; }
    int UnitLevel { get; }

    /// <summary>The name that all levels of the unit share. It is also the name of the unit's resource type.</summary>
    string BaseName { get; }

    string? UpgradedFromUnitType { get; }
    string Name { get; }
    int HitPoints { get; }
    int Range { get; }
    int Initiative { get; }
    int MovementPoints { get; }
    int Points { get; }
    string UnitAssetName { get; }
    int BaseDamage { get; }

    /// <summary>The space that one unit takes up in a squad or a training batch.</summary>
    int UnitWeight { get; }

    /// <summary>How far the damage can lie above or below the base damage, as a fraction of the base damage.</summary>
    double DamageRange { get; }

    string Description { get; }

    /// <summary>What training one unit costs.</summary>
    Resource? Requirement { get; }

    int TrainingTime { get; }
    Race Race { get; }

    /// <summary>The base name of the building that trains the unit.</summary>
    string? Origin { get; }

    int Retaliation { get; }
    UnitClass UnitClass { get; }
    string UnitClassName { get; }
    IReadOnlyList<UnitBonus> AttackBonuses { get; }
    IReadOnlyList<UnitBonus> DefenseBonuses { get; }
    int Order { get; }

    /// <summary>The names of the unit's special abilities.</summary>
    IReadOnlyList<string> UnitTypeToBonusMapping { get; }

    IReadOnlyList<UnitStrengthsData> Strengths { get; set; }
    int GetMinDamage(int numUnits);
    int GetMaxDamage(int numUnits);
    bool IsStrongAgainst(UnitClass unitClass);

    /// <summary>1 if the unit is strong against the class or belongs to it, and otherwise 0.</summary>
    int GetStrongAgainstValue(UnitClass unitClass);

    /// <summary>The damage of a small squad of this unit, as a percentage of <paramref name="reference"/>.</summary>
    int GetDamagePercentBy(int reference);

    /// <summary>The hit points of a small squad of this unit, as a percentage of <paramref name="reference"/>.</summary>
    int GetHitPointsPercentBy(int reference);

    int GetUnitWeightPercentBy(int reference);
    bool HasAbility(string ability);
}

public class UnitConfig(BattleUnitTypeVO vo) : IUnitConfig
{
    private const double NORMAL_DAMAGE_RATE = 1;
    private const int BASE_CLUSTER_SIZE = 12;

    public virtual string Id => vo.unitTypeId;

    /// <summary>The last digit of the id. The constructor throws an exception if the id does not end with a digit.</summary>
    public int UnitLevel { get; } = int.Parse(vo.unitTypeId[^1..], CultureInfo.InvariantCulture);

    public string BaseName => vo.baseName ?? "";
    public string? UpgradedFromUnitType => vo.upgradedFromTypeId;
    public string Name => vo.name ?? "";
    public int HitPoints => vo.hitpoints;
    public int Range => vo.range;
    public int Initiative => vo.initiative;
    public int MovementPoints => (int)Math.Round(vo.movementPoints);
    public int Points => vo.points;
    public string UnitAssetName => vo.unitAssetName ?? "";
    public int BaseDamage => vo.baseDamage;
    public int UnitWeight => vo.unitWeight;
    public double DamageRange => vo.damageRange;
    public string Description => vo.description ?? "";
    public Resource? Requirement { get; } = ResourceCollectionBuilder.From(vo.requirements).FirstOrDefault();
    public int TrainingTime => vo.trainingTime;
    public Race Race { get; } = Race.RaceForString(vo.race) ?? Race.None;
    public string? Origin => vo.origin;
    public int Retaliation => vo.retaliation;
    public UnitClass UnitClass { get; } = UnitClass.UnitClassById(vo.unitClass) ?? UnitClass.None;
    public string UnitClassName => vo.unitClassName ?? "";
    public IReadOnlyList<UnitBonus> AttackBonuses { get; } = BonusesOf(vo.attackBonus);
    public IReadOnlyList<UnitBonus> DefenseBonuses { get; } = BonusesOf(vo.defenseBonus);
    public int Order => vo.order;
    public IReadOnlyList<string> UnitTypeToBonusMapping { get; } = vo.specialAbilities ?? [];

    public virtual IReadOnlyList<UnitStrengthsData> Strengths { get; set; } =
        [.. (vo.strengths ?? []).Select(strength => new UnitStrengthsData(strength.Key, strength.Value))];

    private int BaseCluster => UnitWeight == 0 ? 0 : BASE_CLUSTER_SIZE / UnitWeight;

    public int GetMinDamage(int numUnits) => (int)Math.Round((NORMAL_DAMAGE_RATE - DamageRange) * (BaseDamage * numUnits));

    public int GetMaxDamage(int numUnits) => (int)Math.Round((NORMAL_DAMAGE_RATE + DamageRange) * (BaseDamage * numUnits));

    public bool IsStrongAgainst(UnitClass unitClass) => vo.strengths?.GetValueOrDefault(unitClass.UnitClassId) == 1;

    public virtual int GetStrongAgainstValue(UnitClass unitClass) => IsStrongAgainst(unitClass) || unitClass == UnitClass ? 1 : 0;

    public int GetDamagePercentBy(int reference) => Percent(BaseDamage * BaseCluster, reference);

    public int GetHitPointsPercentBy(int reference) => Percent(HitPoints * BaseCluster, reference);

    public int GetUnitWeightPercentBy(int reference) => Percent(UnitWeight, reference);

    public bool HasAbility(string ability) => UnitTypeToBonusMapping.Contains(ability);

    public override string ToString() => $"Id: {Id}";

    private static UnitBonus[] BonusesOf(Dictionary<string, int>? bonuses) =>
        [.. (bonuses ?? []).Select(bonus => new UnitBonus(bonus.Key, bonus.Value))];

    private static int Percent(int value, int reference) => reference == 0 ? 0 : (int)(100L * value / reference);
}

/// <summary>A unit's bonus in attack or defence against the unit class with the id <paramref name="UnitClass"/>.</summary>
public sealed record UnitBonus(string UnitClass, int Value);

/// <summary>How strong a unit is against the unit class with the id <paramref name="UnitClass"/>.</summary>
public sealed record UnitStrengthsData(string UnitClass, int Strength);
