/*
 * Gives squads a unit config that can be replaced later.
 */
namespace Tessary.Client.Game.Army;

public interface IUnitConfigAware
{
    IUnitConfig UnitConfig { get; set; }
}
