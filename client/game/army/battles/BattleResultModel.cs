/*
 * Keeps the latest battle result in memory, null until one is set and again after it is cleared or
 * the model is invalidated.
 */
namespace Tessary.Client.Game.Army.Battles;

public sealed class BattleResultModel : InvalidatableModel, IBattleResultModelDataProvider, IBattleResultModelSetter
{
    private ISpireBattleResult? battleResult;

    public ISpireBattleResult? GetBattleResult() => battleResult;

    public void SetBattleResult(ISpireBattleResult? result) => battleResult = result;

    public override void Invalidate() => battleResult = null;
}
