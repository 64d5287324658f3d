namespace Tessary.Client.Game.Rewards;

/// <summary>Rewards in order and by type. What it returns are views that follow the set.</summary>
public interface IRewardSet
{
    void AddReward(IReward reward);

    void RemoveRewardsByType(string rewardType);

    void RemoveAllRewards();

    bool HasAnyRewards();

    bool HasRewardsForType(string rewardType);

    IReadOnlyList<IReward> GetRewards();

    /// <summary>Empty for a type that the set lacks.</summary>
    IReadOnlyList<IReward> GetRewardsByType(string rewardType);

    /// <summary>The type of each reward, repeated ones too.</summary>
    IReadOnlyList<string> GetRewardsType();

    /// <summary>A new set of these rewards and then the other's.</summary>
    IRewardSet UnionWith(IRewardSet otherSet);

    /// <summary>A new set of these rewards whose type the other set has too.</summary>
    IRewardSet IntersectionWith(IRewardSet otherSet);
}
