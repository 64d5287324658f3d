/*
 * Converts battle data between the server's records and the types that the client displays. Squads
 * from a fought battle and squads of a coming wave end up in the same slot type, so the result
 * window can show both in the same kind of panel. The factory only reads unit configurations and
 * stores nothing.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

public interface IBattleDataFactory
{
    BattleResult CreateBattleResult(BattleStateVO vo);

    List<UnitSquadVO> CreateUnitSquadVOs(IEnumerable<ISquad> squads);

    /// <summary>The enemy squads of a wave that has not been fought yet. The id of each squad is its index in the wave.</summary>
    List<BattleResultSlotData> CreateBattleResultSlotData(IBattleEnemyWave wave);
}

public sealed class BattleDataFactory(IUnitConfigDataProvider units) : IBattleDataFactory
{
    private const int PLAYER_TEAM_FLAG = 1;

    public BattleResult CreateBattleResult(BattleStateVO vo)
    {
        // A missing unit list counts as empty, and a lookup gives an empty sequence for an absent
        // key, so neither side's list is ever null. Squads keep the server's order within their
        // side.
        var squads = (vo.state.unitsOrder ?? []).ToLookup(unit => unit.teamFlag == PLAYER_TEAM_FLAG, CreateSlot);
        return new BattleResult(vo.state.winnerBit == PLAYER_TEAM_FLAG, [.. squads[true]], [.. squads[false]]);

        // Only a player squad with losses gets a healing cost. One that fell from 50 units to 30
        // gets its entry from the revive costs, or 0 if there is none; an intact squad or an enemy
        // gets 0.
        BattleResultSlotData CreateSlot(BattleUnitVO unit) => new()
        {
            UnitConfig = units.GetUnitConfig(unit.unitType.unitTypeId),
            UnitId = unit.unitId,
            UnitsNum = unit.amountOfUnits,
            SquadSize = unit.startAmountOfUnits,
            HealedUnitsAutomatically = unit.amountOfHealedUnits,
            HealingCost = unit.teamFlag == PLAYER_TEAM_FLAG && unit.startAmountOfUnits > unit.amountOfUnits
                ? vo.reviveCosts?.GetValueOrDefault(unit.unitId) ?? 0
                : 0,
        };
    }

    public List<UnitSquadVO> CreateUnitSquadVOs(IEnumerable<ISquad> squads) =>
        [.. squads.Select(squad => new UnitSquadVO { unitTypeId = squad.UnitConfig.Id, size = squad.UnitsNum })];

    /// <summary>
    /// Nobody has fought yet, so the current number and the starting size are equal and the squads
    /// appear without losses.
    /// </summary>
    public List<BattleResultSlotData> CreateBattleResultSlotData(IBattleEnemyWave wave) =>
    [
        .. wave.Army.Select((squad, index) => new BattleResultSlotData
        {
            UnitConfig = squad.UnitConfig, UnitId = index, UnitsNum = squad.UnitsNum, SquadSize = squad.UnitsNum,
        }),
    ];
}
