namespace Tessary.Client.Game.Rewards;

public interface IWeightedReward
{
    IReadOnlyList<IRewardChance> RewardChances { get; }
}
