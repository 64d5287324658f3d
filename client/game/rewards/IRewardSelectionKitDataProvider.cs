namespace Tessary.Client.Game.Rewards;

public interface IRewardSelectionKitDataProvider
{
    IRewardSelectionKitConfig? GetConfig(string id);

    /// <summary>Empty, and reported, for an unknown kit.</summary>
    IReadOnlyList<IReward> GetRewards(int chapter, string id);
}
