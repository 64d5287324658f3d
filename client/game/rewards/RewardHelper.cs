using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

/// <summary>Announces that there is a reward without telling which.</summary>
public sealed record UnlockObscuredReward(IReward RewardToObscure) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockObscuredReward(RewardToObscure);
}

public static class RewardHelper
{
    /// <summary>A new list in which rewards of exactly these classes only say that they are there.</summary>
    public static List<IReward> ObscureRewardsByType(IEnumerable<IReward> rewards, params Type[] typesToObscure) =>
        [.. rewards.Select(reward => typesToObscure.Contains(reward.GetType()) ? new UnlockObscuredReward(reward) : reward)];

    public static Resource? GetRewardResource(IEnumerable<IReward?> rewards, ResourceType resourceType) =>
        rewards.OfType<ReceiveResourceReward>().FirstOrDefault(reward => reward.Resource.Type == resourceType)?.Resource;
}
