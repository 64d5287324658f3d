using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Army;

/// <summary>One level of one type of unit.</summary>
public interface IUnitConfig
{
    string Id { get; }
    int UnitLevel { get; }

    /// <summary>Shared by all levels, and the name of the unit as a resource.</summary>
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

    /// <summary>What one unit takes of a squad's or a training batch's size.</summary>
    int UnitWeight { get; }

    /// <summary>The fraction by which the damage may fall short of the base damage or exceed it.</summary>
    double DamageRange { get; }

    string Description { get; }

    /// <summary>What training one unit costs.</summary>
    Resource? Requirement { get; }

    int TrainingTime { get; }
    Race Race { get; }

    /// <summary>The base name of the building that trains it.</summary>
    string? Origin { get; }

    int Retaliation { get; }
    UnitClass UnitClass { get; }
    string UnitClassName { get; }
    IReadOnlyList<UnitBonus> AttackBonuses { get; }
    IReadOnlyList<UnitBonus> DefenseBonuses { get; }
    int Order { get; }

    /// <summary>The names of its special abilities.</summary>
    IReadOnlyList<string> UnitTypeToBonusMapping { get; }

    IReadOnlyList<UnitStrengthsData> Strengths { get; set; }
    int GetMinDamage(int numUnits);
    int GetMaxDamage(int numUnits);
    bool IsStrongAgainst(UnitClass unitClass);

    /// <summary>1 against a class it is strong against and against its own, else 0.</summary>
    int GetStrongAgainstValue(UnitClass unitClass);

    /// <summary>Of a standard weight of such units, so that light and heavy ones compare.</summary>
    int GetDamagePercentBy(int reference);

    /// <inheritdoc cref="GetDamagePercentBy"/>
    int GetHitPointsPercentBy(int reference);

    int GetUnitWeightPercentBy(int reference);
    bool HasAbility(string ability);
}
