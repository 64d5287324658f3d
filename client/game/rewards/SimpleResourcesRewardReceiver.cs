using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

/// <summary>Collects the resources from a list of rewards, and ignores all other rewards.</summary>
public sealed class SimpleResourcesRewardReceiver : RewardReceiver
{
    private readonly List<Resource> resources = [];

    /// <summary>Adds up the amounts of each resource type.</summary>
    public ResourceCollection ParseRewards(IEnumerable<IReward>? rewards) =>
        rewards is null ? ResourceCollection.EMPTY_COLLECTION : new ResourceCollection(ParseRewardsToList(rewards));

    public ResourceCollection ParseReward(IReward reward) => ParseRewards([reward]);

    /// <summary>Returns each amount separately, in the order of the rewards.</summary>
    public List<Resource> ParseRewardsToList(IEnumerable<IReward> rewards)
    {
        try
        {
            foreach (var reward in rewards)
                reward.ApplyOn(this);
            return [.. resources];
        }
        finally
        {
            resources.Clear();
        }
    }

    public override void ReceiveResource(Resource resource) => resources.Add(resource);
}
