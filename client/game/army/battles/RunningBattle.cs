using Tessary.Api.Records;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>A battle that was still running on the server when the player last left.</summary>
public sealed record RunningBattle(BattleType RunningBattleType, BattleState RunningBattleState, int BattleId)
{
    public static RunningBattle? CreateFromVO(RunningBattleVO? vo) =>
        vo is null ? null : new(BattleTypeHelper.FromString(vo.type), BattleStateHelper.FromString(vo.state), vo.battleId);
}
