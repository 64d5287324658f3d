/*
 * Pairs a type of unit with a number of units. Both can be changed in place, so all holders of the
 * same squad object see a merge or an upgrade.
 */
namespace Tessary.Client.Game.Army;

public interface IUnitConfigAware
{
    IUnitConfig UnitConfig { get; set; }
}

public interface ISquad : IUnitConfigAware
{
    /// <summary>Negative if the squad stands for lost units.</summary>
    int UnitsNum { get; set; }
}

public sealed class Squad(IUnitConfig unitConfig, int size) : ISquad
{
    public IUnitConfig UnitConfig { get; set; } = unitConfig;
    public int UnitsNum { get; set; } = size;

    public override string ToString() => $"unitConfig: {UnitConfig}, size: {UnitsNum}";
}
