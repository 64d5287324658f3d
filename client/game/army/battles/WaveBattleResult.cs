namespace Tessary.Client.Game.Army.Battles;

public sealed record WaveBattleResult(IBattleResult BattleResult, int BattleId, int TotalWaves = 1, int CompletedWave = 1)
    : ISpireBattleResult
{
    public bool HasUnit(int unitId) => Find(unitId) is not null;

    public void UpdateUnitNumbers(int unitId, int aliveUnits) => Find(unitId)?.UnitsNum = aliveUnits;

    private BattleResultSlotData? Find(int unitId) =>
        BattleResult.PlayerUnitsSquads.FirstOrDefault(squad => squad.UnitId == unitId);
}
