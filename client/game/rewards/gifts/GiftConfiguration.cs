/*
 * Wires up the daily gift: one GiftModel serves both the reading and the writing interface and
 * fires the update signal, while both commands lead to methods of GiftController.
 */
namespace Tessary.Client.Game.Rewards.Gifts;

public sealed class GiftConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<GiftDataUpdatedSignal>().FiredBy<GiftModel>();

    protected override void BindCommands()
    {
        Command<OpenGiftCommand>().To((GiftController c) => c.OpenGift);
        Command<GoToGiftCommand>().To((GiftController c) => c.GoToGift);
    }

    protected override void BindModels() => Model<GiftModel>().As<IGiftModelDataProvider>().As<IGiftModelManipulator>();

    protected override void BindControllers() => Controller<GiftController>();
}
