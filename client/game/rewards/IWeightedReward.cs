namespace Tessary.Client.Game.Rewards;

/// <summary>A pool of rewards, each with its chance.</summary>
public interface IWeightedReward
{
    string Id { get; }

    IReadOnlyList<IRewardChance> RewardChances { get; }
}
