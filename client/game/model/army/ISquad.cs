/*
 * Pairs a number of units with the config of the unit counted.
 */
namespace Tessary.Client.Game.Model.Army;

public interface ISquad
{
    int UnitsNum { get; }

    IUnitConfig UnitConfig { get; }
}
