using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Rewards;

/// <summary>Null for an unknown pool.</summary>
public interface IWeightedRewardModelDataProvider
{
    IWeightedReward? GetRewardConfigByRewardSubType(string? rewardSubType);

    /// <summary>The pool named after the chest, or else the one that the chest's rewards name.</summary>
    IWeightedReward? GetRewardConfigByChestId(string? chestId);
}

public interface IWeightedRewardModelSetter
{
    /// <summary>Takes the place of an earlier one with its id.</summary>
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
