/*
 * Sorts a mixed sequence of rewards into one list per kind. Set passes this object to each
 * reward's ApplyOn, and the Receive overrides add what they are given to the matching list. The
 * properties expose these same lists, so a later Set also changes what an earlier reader still
 * holds.
 */
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Quests.Window;

/// <summary>The rewards that a quest window shows, grouped by kind.</summary>
public sealed class QuestRewards : RewardReceiver
{
    private readonly List<Resource> resources = [];
    private readonly List<ReceiveBuildingReward> buildings = [];
    private readonly List<ReceiveItemReward> items = [];
    private readonly List<ReceiveWeightedReward> weightedRewards = [];

    public IReadOnlyList<Resource> Resources => resources;

    public IReadOnlyList<ReceiveBuildingReward> Buildings => buildings;

    public IReadOnlyList<ReceiveItemReward> Items => items;

    public IReadOnlyList<ReceiveWeightedReward> WeightedRewards => weightedRewards;

    /// <summary>
    /// The lists are emptied before the rewards are read, so the argument must not be a lazy query
    /// over them.
    /// </summary>
    public void Set(IEnumerable<IReward> rewards)
    {
        resources.Clear();
        buildings.Clear();
        items.Clear();
        weightedRewards.Clear();
        foreach (var reward in rewards)
            reward.ApplyOn(this);
    }

    /// <summary>
    /// Adds an entry without summing: two rewards of the same resource stay two entries.
    /// </summary>
    public override void ReceiveResource(Resource resource) => resources.Add(resource);

    public override void ReceiveBuilding(ReceiveBuildingReward reward) => buildings.Add(reward);

    public override void ReceiveItem(ReceiveItemReward reward) => items.Add(reward);

    public override void ReceiveWeightedReward(IWeightedReward reward) => weightedRewards.Add(new ReceiveWeightedReward(reward));
}
