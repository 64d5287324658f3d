namespace Tessary.Client.Game.Rewards;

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
