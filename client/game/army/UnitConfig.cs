using System.Globalization;
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Army;

public class UnitConfig(BattleUnitTypeVO vo) : IUnitConfig
{
    private const double NORMAL_DAMAGE_RATE = 1;
    private const int BASE_CLUSTER_SIZE = 12;

    public virtual string Id => vo.unitTypeId;

    /// <summary>The last digit of the id; a record whose id ends otherwise is refused.</summary>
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
