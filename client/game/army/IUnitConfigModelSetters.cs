/*
 * Lets UnitConfigController add unit configs and ArmyStartupParser add origins.
 */
namespace Tessary.Client.Game.Army;

public interface IUnitConfigModelSetters
{
    void AddUnitConfig(IUnitConfig unitConfig);
    void AddUnitOrigin(IUnitOrigin unitOrigin);
}
