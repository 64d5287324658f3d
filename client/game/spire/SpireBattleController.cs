using Tessary.Client.Core.Api.Services;
using Tessary.Client.Game.Army.Battles;

namespace Tessary.Client.Game.Spire;

/// <summary>Recovers a battle that was going on when the player last left.</summary>
public sealed class SpireBattleController(IBattleResultModelManipulator results) : QuorController
{
    public void GetSpireBattleState(int battleId) => MessageBus.SendBackendMessage(new RequestSpireBattleServiceGetBattle(battleId));

    protected override void SubscribeToBus() =>
        Subscribe<ResponseSpireBattleServiceGetBattle>(reply => results.Update(reply.ResponseData));
}
