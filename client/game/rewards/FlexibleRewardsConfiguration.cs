namespace Tessary.Client.Game.Rewards;

[Place(108)]
public sealed class FlexibleRewardsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<FlexibleRewardsModel>().As<IFlexibleRewardsDataProvider>()
        .As<IFlexibleRewardsModelSetter>().FilledBy<FlexibleRewardsStaticDataController>();
}
