namespace Tessary.Client.Game.Rewards;

/// <summary>Null for an unknown pool.</summary>
public interface IWeightedRewardModelDataProvider
{
    IWeightedReward? GetRewardConfigByRewardSubType(string? rewardSubType);

    /// <summary>The pool named after the chest, or else the one that the chest's rewards name.</summary>
    IWeightedReward? GetRewardConfigByChestId(string? chestId);
}
