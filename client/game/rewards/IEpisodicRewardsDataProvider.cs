namespace Tessary.Client.Game.Rewards;

public interface IEpisodicRewardsDataProvider
{
    /// <summary>The same entry for an id until the logout, made empty at its first use.</summary>
    IEpisodicReward GetReward(string? id);

    /// <summary>What an episodic reward holds now; null for any other kind.</summary>
    IReward? ResolveEpisodicReward(IReward? reward);
}
