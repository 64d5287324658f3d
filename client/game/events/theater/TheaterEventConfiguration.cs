namespace Tessary.Client.Game.Events.Theater;

[Place(116)]
public sealed class TheaterEventConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<TheaterEventRewardDialogClosedSignal>().FiredBy<TheaterEventRewardDialogMediator>();
        Signal<TheaterEventGrandPrizeRewardDialogClosedSignal>().FiredBy<TheaterEventRewardDialogMediator>()
            .FiredBy<CurrencyEventGrandPrizeRewardContent>();
        Signal<TheaterEventChestRewardsDialogClosedSignal>().FiredBy<TheaterEventRewardDialogMediator>();
    }

    protected override void BindModels()
    {
        Model<IntermediateRewardsModel>().As<IIntermediateRewardsModel>().As<IIntermediateRewardsModelSetter>()
            .FilledBy<TheaterEventIntermediateRewardsStaticDataController>();
        Model<TheaterEventDataProvider>().As<ITheaterEventDataProvider>();
        Model<TheaterEventChestImagesProvider>().As<ITheaterEventChestImagesProvider>();
    }
}
