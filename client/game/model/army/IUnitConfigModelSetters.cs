/*
 * Write side for unit configs and unit origins, added one at a time.
 */
namespace Tessary.Client.Game.Model.Army;

public interface IUnitConfigModelSetters
{
    void AddUnitConfig(IUnitConfig unitConfig);
    void AddUnitOrigin(IUnitOrigin unitOrigin);
}
