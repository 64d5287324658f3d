/*
 * Holds a reward and its percentage as an immutable pair.
 */
namespace Tessary.Client.Game.Rewards;

public interface IRewardChance
{
    IReward Reward { get; }

    int Percentage { get; }
}

public sealed record RewardChance(IReward Reward, int Percentage) : IRewardChance;
