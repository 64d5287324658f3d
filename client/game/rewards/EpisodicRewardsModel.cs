namespace Tessary.Client.Game.Rewards;

/// <summary>A reward that changes over the course of an event.</summary>
public interface IEpisodicReward
{
    string Id { get; }

    /// <summary>Null until the server has sent the reward.</summary>
    IReward? Reward { get; set; }
}

public sealed class EpisodicReward(string id) : IEpisodicReward
{
    public string Id => id;

    public IReward? Reward { get; set; }
}

public interface IEpisodicRewardsDataProvider
{
    /// <summary>The result's <see cref="IEpisodicReward.Reward"/> is null until the server has sent it.</summary>
    IEpisodicReward GetReward(string? id);

    /// <summary>Returns what an episodic reward currently contains. Returns null for any other reward.</summary>
    IReward? ResolveEpisodicReward(IReward? reward);
}

public interface IEpisodicRewardsModelSetter
{
    /// <summary>Sets the contents of the listed episodic rewards. All others stay unchanged.</summary>
    void SetRewards(IEnumerable<(string Id, IReward? Reward)> rewards);
}

public sealed class EpisodicRewardsModel(EpisodicRewardsUpdatedSignal.Trigger updated)
    : InvalidatableModel, IEpisodicRewardsDataProvider, IEpisodicRewardsModelSetter
{
    private readonly Dictionary<string, IEpisodicReward> episodicRewards = [];

    public void SetRewards(IEnumerable<(string Id, IReward? Reward)> rewards)
    {
        foreach (var (id, reward) in rewards)
            GetReward(id).Reward = reward;
        updated.Fire();
    }

    public IEpisodicReward GetReward(string? id)
    {
        if (!episodicRewards.TryGetValue(id ?? "", out var entry))
            episodicRewards[id ?? ""] = entry = new EpisodicReward(id ?? "");
        return entry;
    }

    public IReward? ResolveEpisodicReward(IReward? reward) =>
        reward is ReceiveEpisodicReward episodic ? GetReward(episodic.Reward.Id).Reward : null;

    public override void Invalidate() => episodicRewards.Clear();
}
