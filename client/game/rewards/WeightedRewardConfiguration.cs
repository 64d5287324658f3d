namespace Tessary.Client.Game.Rewards;

[Place(107)]
public sealed class WeightedRewardConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<WeightedRewardModel>().As<IWeightedRewardModelDataProvider>()
        .As<IWeightedRewardModelSetter>().FilledBy<WeightedRewardsReducedStaticDataController>();
}
