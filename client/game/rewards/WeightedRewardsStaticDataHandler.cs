/*
 * Adds the reward pools from a component that is handled after startup. They go into the same
 * model as the startup pools and replace those with equal ids.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Rewards;

public sealed class WeightedRewardsStaticDataHandler(IWeightedRewardModelSetter model, IDefaultRewardVOConverter converter)
    : PostStartupStaticDataHandler<WeightedRewardsComponentVO>
{
    protected override void HandlePostStartup(WeightedRewardsComponentVO component)
    {
        // A missing list counts as empty.
        foreach (var row in component.weightedRewards ?? [])
            model.AddConfig(new WeightedReward(converter, row));
    }
}
