/*
 * Gives write access to the battle result, where null means none.
 */
namespace Tessary.Client.Game.Army.Battles;

public interface IBattleResultModelSetter
{
    void SetBattleResult(ISpireBattleResult? result);
}
