/*
 * Turns the rows of the intermediate reward config into reward objects, each built from its row
 * and the shared converter, and passes them in the same order to the model's setter.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Theater;

public sealed class TheaterEventIntermediateRewardsStaticDataController(
    IIntermediateRewardsModelSetter model, IDefaultRewardVOConverter converter)
    : StartupStaticDataController<IntermediateRewardVO>(StaticDataConfiguration.INTERMEDIATE_REWARD_CONFIGS)
{
    protected override void SetStartupConfigModelInternal(List<IntermediateRewardVO> rows) =>
        model.SetRewards(rows.ConvertAll<IIntermediateReward>(row => new IntermediateReward(row, converter)));
}
