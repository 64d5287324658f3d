using Tessary.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>The result of a battle's latest wave. Also used for battles in provinces, which have a single wave.</summary>
public interface ISpireBattleResult
{
    IBattleResult BattleResult { get; }

    int BattleId { get; }

    int TotalWaves { get; }

    /// <summary>Counted from 1.</summary>
    int CompletedWave { get; }

    bool IsLastWave => CompletedWave >= TotalWaves;

    /// <summary>Whether no further wave follows, because the last wave was fought or the battle was lost.</summary>
    bool IsOver => IsLastWave || !BattleResult.IsWinner;

    /// <summary>Whether the player has a squad with this id. In a battle, each unit id stands for a whole squad.</summary>
    bool HasUnit(int unitId);

    void UpdateUnitNumbers(int unitId, int aliveUnits);
}

public sealed record WaveBattleResult(IBattleResult BattleResult, int BattleId, int TotalWaves = 1, int CompletedWave = 1)
    : ISpireBattleResult
{
    public bool HasUnit(int unitId) => Find(unitId) is not null;

    public void UpdateUnitNumbers(int unitId, int aliveUnits) => Find(unitId)?.UnitsNum = aliveUnits;

    private BattleResultSlotData? Find(int unitId) =>
        BattleResult.PlayerUnitsSquads.FirstOrDefault(squad => squad.UnitId == unitId);
}

public interface IBattleResultModelManipulator
{
    /// <summary>Clears the stored result before a new battle or the next wave begins.</summary>
    void Forget();

    ISpireBattleResult Update(InstantSpireBattleResultVO vo);

    void Update(InstantBattleResultVO vo);

    void Update(SpireBattleStateVO vo);

    /// <summary>Adds revived units to the result of the last battle.</summary>
    void Update(RevivedUnitVO vo);
}

public sealed class BattleResultModelManipulator(
    IBattleDataFactory factory,
    IBattleResultModelSetter model,
    IBattleResultModelDataProvider results,
    SpireBattleWonSignal.Trigger spireBattleWon,
    UnitsRevivedSignal.Trigger unitsRevived,
    UnitReviveDataReceivedSignal.Trigger reviveDataReceived) : IBattleResultModelManipulator
{
    public void Forget() => model.SetBattleResult(null);

    public ISpireBattleResult Update(InstantSpireBattleResultVO vo)
    {
        var result = StoreWave(vo);
        if (result.CompletedWave == result.TotalWaves && result.BattleResult.IsWinner)
            spireBattleWon.Fire();
        return result;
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
