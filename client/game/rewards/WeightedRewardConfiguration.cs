/*
 * Fills the model of random reward pools from the reduced startup data and binds that model to
 * separate interfaces for reading and writing.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Rewards;

public sealed class WeightedRewardsReducedStaticDataController(
    IWeightedRewardModelSetter model, IDefaultRewardVOConverter converter)
    : StartupStaticDataController<WeightedRewardVO>(StaticDataConfiguration.WEIGHTED_REWARD_CONFIGS_REDUCED)
{
    /// <summary>
    /// Rewards are converted here, on loading. If two rows share an id, the later one wins.
    /// </summary>
    protected override void SetStartupConfigModelInternal(List<WeightedRewardVO> rows) =>
        rows.ForEach(row => model.AddConfig(new WeightedReward(converter, row)));
}

public sealed class WeightedRewardConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<WeightedRewardModel>().As<IWeightedRewardModelDataProvider>()
        .As<IWeightedRewardModelSetter>().FilledBy<WeightedRewardsReducedStaticDataController>();
}
