/*
 * Write access to the battle result, limited to spire results or null.
 */
namespace Tessary.Client.Game.WorldMap.Battles;

public interface IBattleResultModelSetter
{
    void SetBattleResult(ISpireBattleResult? result);
}
