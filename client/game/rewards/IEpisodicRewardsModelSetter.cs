namespace Tessary.Client.Game.Rewards;

public interface IEpisodicRewardsModelSetter
{
    /// <summary>Entries that are not named keep their reward.</summary>
    void SetRewards(IEnumerable<(string Id, IReward? Reward)> rewards);
}
