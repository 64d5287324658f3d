using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

public interface IBattleDataFactory
{
    BattleResult CreateBattleResult(BattleStateVO vo);

    List<UnitSquadVO> CreateUnitSquadVOs(IEnumerable<ISquad> squads);

    /// <summary>Of a wave that has not been fought, numbered from 0.</summary>
    List<BattleResultSlotData> CreateBattleResultSlotData(IBattleEnemyWave wave);
}
