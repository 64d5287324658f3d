/*
 * Wraps an episodic reward for the receiver.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveEpisodicReward(IEpisodicReward Reward) : AbstractReward
{
    /// <summary>
    /// Takes the inner reward's type, or null without one.
    /// </summary>
    public override string? InternalType() => Reward.Reward?.Type;

    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveEpisodicReward(Reward);
}
