using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Rewards;

/// <summary>Finds pools of random rewards. Both methods return null for an unknown pool.</summary>
public interface IWeightedRewardModelDataProvider
{
    IWeightedReward? GetRewardConfigByRewardSubType(string? rewardSubType);

    /// <summary>Finds the pool that is named after the chest, or else the first pool among the chest's rewards.</summary>
    IWeightedReward? GetRewardConfigByChestId(string? chestId);
}

public interface IWeightedRewardModelSetter
{
    /// <summary>Adds a reward pool. It replaces an earlier pool with the same id.</summary>
    void AddConfig(IWeightedReward config);
}

public sealed class WeightedRewardModel(Lazy<IChestsDataProvider> chests)
    : InvalidatableModel, IWeightedRewardModelDataProvider, IWeightedRewardModelSetter
{
    private const string WEIGHTED_REWARD_SUBTYPE_PREFIX = "reward_pool_";

    private readonly Dictionary<string, IWeightedReward> weightedRewards = [];

    public void AddConfig(IWeightedReward config) => weightedRewards[config.Id] = config;

    public IWeightedReward? GetRewardConfigByRewardSubType(string? rewardSubType) =>
        weightedRewards.GetValueOrDefault(rewardSubType ?? "");

    public IWeightedReward? GetRewardConfigByChestId(string? chestId) =>
        GetRewardConfigByRewardSubType(WEIGHTED_REWARD_SUBTYPE_PREFIX + chestId) ?? GetRewardConfigByRewardSubType(
            chests.Value.GetChestReward(chestId
                ?? "")?.Rewards.FirstOrDefault(reward => reward.Type == DefaultRewardType.WEIGHTED)?.SubType);

    public override void Invalidate() => weightedRewards.Clear();
}
