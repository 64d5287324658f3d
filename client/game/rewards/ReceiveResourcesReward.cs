using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

/// <summary>A receiver hears of each resource on its own.</summary>
public sealed record ReceiveResourcesReward(ResourceCollection Resources) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver)
    {
        foreach (var resource in Resources)
            rewardReceiver.ReceiveResource(resource);
    }
}
