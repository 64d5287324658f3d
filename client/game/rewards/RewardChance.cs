namespace Tessary.Client.Game.Rewards;

public sealed record RewardChance(IReward Reward, int Percentage) : IRewardChance;
