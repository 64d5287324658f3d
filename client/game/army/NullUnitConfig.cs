using Tessary.Api.Records;

namespace Tessary.Client.Game.Army;

/// <summary>What a look-up gives for a unit that does not exist: every text empty, every number 0.</summary>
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
