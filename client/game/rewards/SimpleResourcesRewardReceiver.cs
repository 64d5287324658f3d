using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

/// <summary>Picks the plain resources out of rewards.</summary>
public sealed class SimpleResourcesRewardReceiver : RewardReceiver
{
    private readonly List<Resource> resources = [];

    /// <summary>Equal kinds are summed.</summary>
    public ResourceCollection ParseRewards(IEnumerable<IReward>? rewards) =>
        rewards is null ? ResourceCollection.EMPTY_COLLECTION : new ResourceCollection(ParseRewardsToList(rewards));

    public ResourceCollection ParseReward(IReward reward) => ParseRewards([reward]);

    /// <summary>A new list, in the order received.</summary>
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
