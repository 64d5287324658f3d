/*
 * Lets a caller hand over a unit config and read it back.
 */
namespace Tessary.Client.Game.Model.Army;

public interface IUnitConfigAware
{
    IUnitConfig UnitConfig { get; set; }
}
