namespace Tessary.Client.Game.Rewards;

/// <summary>Keeps rewards in the order in which they were added, and finds them by type.</summary>
public interface IRewardSet
{
    void AddReward(IReward reward);

    void RemoveRewardsByType(string rewardType);

    void RemoveAllRewards();

    bool HasAnyRewards();

    bool HasRewardsForType(string rewardType);

    IReadOnlyList<IReward> GetRewards();

    /// <summary>Empty if the set has no reward of that type.</summary>
    IReadOnlyList<IReward> GetRewardsByType(string rewardType);

    /// <summary>One entry for each reward, so a type can occur several times.</summary>
    IReadOnlyList<string> GetRewardsType();

    /// <summary>Returns a new set with the rewards of this set, followed by those of the other set.</summary>
    IRewardSet UnionWith(IRewardSet otherSet);

    /// <summary>Returns a new set with those rewards of this set whose type also occurs in the other set.</summary>
    IRewardSet IntersectionWith(IRewardSet otherSet);
}

public sealed class RewardSet : IRewardSet
{
    private readonly Dictionary<string, List<IReward>> map = [];
    private readonly List<IReward> rewards = [];
    private readonly List<string> rewardTypes = [];

    public RewardSet(IEnumerable<IReward>? rewards = null)
    {
        foreach (var reward in rewards ?? [])
            AddReward(reward);
    }

    public void AddReward(IReward reward)
    {
        var type = reward.Type ?? "";
        rewardTypes.Add(type);
        rewards.Add(reward);
        if (!map.TryGetValue(type, out var ofType))
            map[type] = ofType = [];
        ofType.Add(reward);
    }

    public void RemoveRewardsByType(string rewardType)
    {
        rewardTypes.RemoveAll(type => type == rewardType);
        rewards.RemoveAll(reward => (reward.Type ?? "") == rewardType);
        map.Remove(rewardType);
    }

    public void RemoveAllRewards()
    {
        rewardTypes.Clear();
        rewards.Clear();
        map.Clear();
    }

    public bool HasAnyRewards() => rewards.Count > 0;

    public bool HasRewardsForType(string rewardType) => map.ContainsKey(rewardType);

    public IReadOnlyList<IReward> GetRewards() => rewards;

    public IReadOnlyList<IReward> GetRewardsByType(string rewardType) => map.GetValueOrDefault(rewardType) ?? [];

    public IReadOnlyList<string> GetRewardsType() => rewardTypes;

    public IRewardSet UnionWith(IRewardSet otherSet) => new RewardSet(rewards.Concat(otherSet.GetRewards()));

    public IRewardSet IntersectionWith(IRewardSet otherSet) =>
        new RewardSet(rewards.Where(reward => otherSet.HasRewardsForType(reward.Type ?? "")));
}
