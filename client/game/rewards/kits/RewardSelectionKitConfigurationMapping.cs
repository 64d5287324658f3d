namespace Tessary.Client.Game.Rewards.Kits;

[Place(140)]
public sealed class RewardSelectionKitConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<RewardSelectionKitChoseOneCommand>().To((RewardSelectionKitController c) => c.OpenSelectionKit);

    protected override void BindModels() => Model<RewardSelectionKitModel>().As<IRewardSelectionKitDataProvider>()
        .As<IRewardSelectionKitConfigSetter>().FilledBy<RewardSelectionKitStaticDataController>();

    protected override void BindControllers() => LazyController<RewardSelectionKitController>();
}
