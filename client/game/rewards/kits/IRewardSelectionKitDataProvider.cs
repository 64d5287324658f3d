namespace Tessary.Client.Game.Rewards.Kits;

public interface IRewardSelectionKitDataProvider
{
    /// <summary>
    /// By their places in the kit, which the server wants to hear. Empty, and reported, for an unknown kit.
    /// </summary>
    IReadOnlyList<(int Index, IReward Reward)> GetChoices(int chapter, string id);

    /// <inheritdoc cref="GetChoices"/>
    IReadOnlyList<IReward> GetRewards(int chapter, string id);

    IRewardSelectionKitConfig? GetConfig(string id);
}
