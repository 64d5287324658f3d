namespace Tessary.Client.Game.Rewards;

public interface IRewardAccumulator
{
    /// <summary>Equal items and equal resources as one reward each, the most valuable last. Other kinds are reported.</summary>
    List<IReward> AccumulateRewards(IEnumerable<IReward> rewards);
}
