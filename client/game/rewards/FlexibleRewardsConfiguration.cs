/*
 * Brings the flexible rewards from the static data into their model. The controller hands over the
 * loaded rows, and the configuration binds the model to its interfaces and names this controller
 * as its source.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Rewards;

public sealed class FlexibleRewardsStaticDataController(IFlexibleRewardsModelSetter model)
    : StartupStaticDataController<FlexibleRewardContainerVO>(StaticDataConfiguration.FLEXIBLE_REWARD_CONFIGS)
{
    protected override void SetStartupConfigModelInternal(List<FlexibleRewardContainerVO> rows) => model.SetRewards(rows);
}

public sealed class FlexibleRewardsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<FlexibleRewardsModel>().As<IFlexibleRewardsDataProvider>()
        .As<IFlexibleRewardsModelSetter>().FilledBy<FlexibleRewardsStaticDataController>();
}
