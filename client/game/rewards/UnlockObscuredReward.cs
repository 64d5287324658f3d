namespace Tessary.Client.Game.Rewards;

/// <summary>Announces that there is a reward without telling which.</summary>
public sealed record UnlockObscuredReward(IReward RewardToObscure) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockObscuredReward(RewardToObscure);
}
