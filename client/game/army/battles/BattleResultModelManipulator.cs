using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

public sealed class BattleResultModelManipulator(
    IBattleDataFactory factory,
    IBattleResultModelSetter model,
    IBattleResultModelDataProvider results,
    SpireBattleWonSignal.Trigger spireBattleWon,
    UnitsRevivedSignal.Trigger unitsRevived,
    UnitReviveDataReceivedSignal.Trigger reviveDataReceived) : IBattleResultModelManipulator
{
    public void Forget() => model.SetBattleResult(null);

    public void Update(InstantSpireBattleResultVO vo)
    {
        var result = StoreWave(vo);
        if (result.CompletedWave == result.TotalWaves && result.BattleResult.IsWinner)
            spireBattleWon.Fire();
    }

    public void Update(InstantBattleResultVO vo) =>
        model.SetBattleResult(new WaveBattleResult(factory.CreateBattleResult(vo), vo.battleId));

    public void Update(SpireBattleStateVO vo) => StoreWave(vo);

    public void Update(RevivedUnitVO vo)
    {
        if (results.GetBattleResult() is not { } result)
        {
            ErrorTracking.RecordException(
                "NoBattleResultForRevivingUnits", "battleResultModelDataProvider.GetBattleResult was null");
            return;
        }

        reviveDataReceived.Fire(vo.unitId, vo.aliveUnits, vo.premiumCost);
        if (result.HasUnit(vo.unitId))
        {
            result.UpdateUnitNumbers(vo.unitId, vo.aliveUnits);
            unitsRevived.Fire();
        }
        else
        {
            ErrorTracking.RecordException("UnitIdNotFoundForReviving", $"UnitId {vo.unitId} missing in playerSquads");
        }
    }

    private WaveBattleResult StoreWave(BattleStateVO vo)
    {
        var result = new WaveBattleResult(factory.CreateBattleResult(vo), vo.battleId, vo.totalWaves, vo.completedWave);
        model.SetBattleResult(result);
        return result;
    }
}
