/*
 * Wires up the spire rounds. The command makes SpireRoundsController request the overview, the
 * reply goes into SpireRoundsModel, and that model fires the updated signal. Other classes read
 * through the getter or the data provider.
 */
namespace Tessary.Client.Game.Spire;

[Place(123)]
public sealed class SpireRoundsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<SpireRoundsUpdatedSignal>().FiredBy<SpireRoundsModel>();

    protected override void BindCommands() =>
        Command<GetSpireRoundsOverviewCommand>().To((SpireRoundsController c) => c.GetSpireRoundsOverview);

    protected override void BindModels()
    {
        // Only the controller may receive the interface that changes the model.
        Model<SpireRoundsModel>()
            .As<ISpireRoundsModelGetter>().As<ISpireRoundsModelManipulator>(onlyFor: typeof(SpireRoundsController));
        Model<SpireRoundsDataProvider>().As<ISpireRoundsDataProvider>();
    }

    protected override void BindControllers() => Controller<SpireRoundsController>();
}
