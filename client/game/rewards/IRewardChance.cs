/*
 * Pairs one reward of a weighted pool with its percentage.
 */
namespace Tessary.Client.Game.Rewards;

public interface IRewardChance
{
    IReward Reward { get; }

    int Percentage { get; }
}
