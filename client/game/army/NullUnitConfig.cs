using Tessary.Api.Records;

namespace Tessary.Client.Game.Army;

/// <summary>Returned in place of null when an unknown unit is looked up. All its numbers are 0.</summary>
public sealed class NullUnitConfig : UnitConfig
{
    public const string NULL_UNIT_CONFIG = "NULL_UNIT_CONFIG";

    public static readonly NullUnitConfig Instance = new();

    private NullUnitConfig() : base(new BattleUnitTypeVO { unitTypeId = "0", upgradedFromTypeId = "", origin = "" })
    {
    }

    public override string Id => NULL_UNIT_CONFIG;

    public override IReadOnlyList<UnitStrengthsData> Strengths
    {
        get => [];
        set { }
    }

    public override int GetStrongAgainstValue(UnitClass unitClass) => 0;
}
