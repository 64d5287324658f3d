/*
 * Tells the receiver to unlock tournaments; the reward has no payload.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record UnlockTournamentsReward : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockTournaments();
}
