using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

/// <summary>Tells the player that there is a reward, but not which one.</summary>
public sealed record UnlockObscuredReward(IReward RewardToObscure) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockObscuredReward(RewardToObscure);
}

public static class RewardHelper
{
    /// <summary>
    /// Returns the rewards, but replaces each reward whose class is in <paramref name="typesToObscure"/> by an
    /// <see cref="UnlockObscuredReward"/>.
    /// </summary>
    public static List<IReward> ObscureRewardsByType(IEnumerable<IReward> rewards, params Type[] typesToObscure) =>
        [.. rewards.Select(reward => typesToObscure.Contains(reward.GetType()) ? new UnlockObscuredReward(reward) : reward)];

    public static Resource? GetRewardResource(IEnumerable<IReward?> rewards, ResourceType resourceType) =>
        rewards.OfType<ReceiveResourceReward>().FirstOrDefault(reward => reward.Resource.Type == resourceType)?.Resource;
}
