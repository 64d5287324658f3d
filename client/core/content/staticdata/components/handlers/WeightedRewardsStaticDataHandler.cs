/*
 * Builds a WeightedReward from each row, giving all of them the same converter, and adds them to
 * the model one by one after startup; a null list adds nothing.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class WeightedRewardsStaticDataHandler(IWeightedRewardModelSetter model, IDefaultRewardVOConverter converter)
    : PostStartupStaticDataHandler<WeightedRewardsComponentVO>
{
    protected override void HandlePostStartup(WeightedRewardsComponentVO component)
    {
        foreach (var row in component.weightedRewards ?? [])
            model.AddConfig(new WeightedReward(converter, row));
    }
}
