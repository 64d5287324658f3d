/*
 * Wires the chest code together: which classes fire each signal, which controller method runs each
 * command, and under which interfaces each model is available. A command reaches ChestController,
 * which asks the server or writes to the models through their setter interfaces. The controller
 * and the models then announce results through the signals.
 */
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Events.Tiles;

namespace Tessary.Client.Game.Events.Chests;

public sealed class ChestConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<ChestOpenedSignal>().FiredBy<ChestController>();
        // Two controllers from other events fire this too, so a listener cannot assume that a
        // chest command came before.
        Signal<ChestOpenedAndCollectedSignal>().FiredBy<ChestController>().FiredBy<TileEventController>()
            .FiredBy<ShuffleEventController>();
        Signal<ChestNotOpenedSignal>().FiredBy<ChestController>();
        Signal<ChestUnavailableListChangedSignal>().FiredBy<ChestsModel>();
        Signal<ChestRotationChangedSignal>().FiredBy<ChestsModel>();
        Signal<ChestPayInProgressUpdatedSignal>().FiredBy<ChestsPayInModel>();
        Signal<ChestContributorsUpdatedSignal>().FiredBy<ChestsPayInModel>();
    }

    protected override void BindCommands()
    {
        // The method's parameters must match the command's type arguments in order.
        Command<OpenChestCommand>().To((ChestController c) => c.OpenChest);
        Command<OpenChestAndCollectCommand>().To((ChestController c) => c.OpenAndCollectChest);
        Command<PayIntoPayInChestCommand>().To((ChestController c) => c.PayIntoPayInChest);
        Command<PayPremiumIntoPayInChestCommand>().To((ChestController c) => c.PayPremiumIntoPayInChest);
        Command<UpdateChestRotationCommand>().To((ChestController c) => c.UpdateChestRotation);
    }

    protected override void BindModels()
    {
        Model<ChestsModel>().As<IChestsDataProvider>().As<IChestsDataManipulator>().As<IChestsCostModelSetter>()
            .As<IChestsRewardsModelSetter>();
        // Only ChestsModel gets the reading interface; other code reads pay-in data through
        // IChestsDataProvider, whose members forward to it.
        Model<ChestsPayInModel>().As<IChestsPayInModelSetter>().As<IChestsPayInModel>(onlyFor: typeof(ChestsModel));
        Model<ChestConditionsModel>().As<IChestConditionsModelDataProvider>().As<IChestConditionsModelDataManipulator>();
        Model<ChestConditionFactory>().As<IChestConditionFactory>();
    }

    protected override void BindControllers() => Controller<ChestController>();
}
