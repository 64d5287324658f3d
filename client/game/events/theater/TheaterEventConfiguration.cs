/*
 * Wires the theater event into the client: it declares which classes fire the three dialog signals
 * and which interfaces the event's models are used through. The static data controller here turns
 * the rows of the intermediate reward config into reward objects and passes them to the model's
 * setter interface, and TheaterEventDataProvider reads them through IIntermediateRewardsModel.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Theater;

public sealed class TheaterEventIntermediateRewardsStaticDataController(
    IIntermediateRewardsModelSetter model, IDefaultRewardVOConverter converter)
    : StartupStaticDataController<IntermediateRewardVO>(StaticDataConfiguration.INTERMEDIATE_REWARD_CONFIGS)
{
    /// <summary>
    /// ConvertAll keeps the order of the rows, which matters because TheaterEventDataProvider picks
    /// the next reward by position and doesn't sort.
    /// </summary>
    protected override void SetStartupConfigModelInternal(List<IntermediateRewardVO> rows) =>
        model.SetRewards(rows.ConvertAll<IIntermediateReward>(row => new IntermediateReward(row, converter)));
}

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
