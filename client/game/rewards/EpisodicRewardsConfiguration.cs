/*
 * Connects the parts that keep episodic rewards up to date: the command calls the controller, the
 * controller writes to the model, and the model fires the update signal. It also binds the two
 * sprite resolvers.
 */
namespace Tessary.Client.Game.Rewards;

public sealed class EpisodicRewardsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<EpisodicRewardsUpdatedSignal>().FiredBy<EpisodicRewardsModel>();

    protected override void BindCommands() =>
        Command<RequestEpisodicRewardsCommand>().To((EpisodicRewardsController c) => c.RequestEpisodicRewards);

    protected override void BindModels()
    {
        Model<PendingRewardSpriteResolver>().As<IPendingRewardSpriteResolver>();
        Model<RewardSpriteResolver>().As<IRewardSpriteResolver>();
        // Only the controller is given the setter, so other classes look rewards up through the
        // data provider.
        Model<EpisodicRewardsModel>().As<IEpisodicRewardsDataProvider>()
            .As<IEpisodicRewardsModelSetter>(onlyFor: typeof(EpisodicRewardsController));
    }

    protected override void BindControllers() => LazyController<EpisodicRewardsController>();
}
