/*
 * Wires the merge event together: which class fires a signal, which controller method runs for a
 * command, and through which interfaces a model is reached. A command leads to
 * MergeEventController, which talks to the server and writes the answer to MergeBoardModel, and
 * the signals of the model then report the change. Config and game state sit in models with
 * separate interfaces for reading and writing.
 */
namespace Tessary.Client.Game.Events.Merge;

public sealed class MergeEventMechanicConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// Keep each entry in step with the class that injects the signal's Trigger, as
    /// MergeBoardSelectionMediator does for MergeBoardSelectionUpdatedSignal. Subscribers inject
    /// the signal itself and are not listed here.
    /// </summary>
    protected override void BindSignals()
    {
        Signal<MergeBoardCellsInitializedSignal>().FiredBy<MergeBoardModel>();
        Signal<MergeBoardCellsUpdatedSignal>().FiredBy<MergeBoardModel>();
        Signal<MergeBoardCellsPlaceholderAddedSignal>().FiredBy<MergeBoardModel>();
        Signal<MergeBoardSupplyChestWasReceivedSignal>().FiredBy<MergeEventController>();
        Signal<MergeBoardWaitForBackendSignal>().FiredBy<MergeEventController>();
        // Counterpart of the wait signal above. It follows a board message, an opened supply chest
        // or an overview that was given up.
        Signal<MergeBoardBackendUnblockSignal>().FiredBy<MergeEventController>();
        Signal<MergeBoardSupplyChestRequestSentSignal>().FiredBy<MergeEventController>();
        Signal<MergeBoardSelectionUpdatedSignal>().FiredBy<MergeBoardSelectionMediator>();
        Signal<MergeBoardOrdersUpdatedSignal>().FiredBy<MergeBoardModel>();
        Signal<MergeGameCompleteOrderSignal>().FiredBy<MergeGameOrderView>();
        // Fires when the completion of an order fails, and also when rewards have arrived but the
        // event has no reward screen to show them.
        Signal<MergeGameOrderNotCompletedSignal>().FiredBy<MergeEventController>();
        Signal<MergeGameDeclineOrderSignal>().FiredBy<MergeGameOrderView>();
        Signal<MergeGameSkipOrderTimerSignal>().FiredBy<MergeGameOrderView>();
        Signal<MergeBoardCellPressedSignal>().FiredBy<MergeCellSelectHandler>();
        Signal<MergeBoardClearSelectionPressedSignal>().FiredBy<MergeCellDeselectAllCellsHandler>();
        // A drag runs through this signal and the next two: the start clears the selection, a
        // return forgets the hovered cell, and a drop makes MergeDragDropMediator move or delete
        // the piece.
        Signal<MergeBoardCellStartedDragSignal>().FiredBy<MergeablesMediator>();
        Signal<MergeBoardCellReturnSignal>().FiredBy<MergeablesMediator>();
        Signal<MergeBoardCellDroppedSignal>().FiredBy<MergeablesMediator>();
        Signal<MergeBoardCoordinateHoveredSignal>().FiredBy<MergeGridView>();
        Signal<MergeBoardCoordinateLeftSignal>().FiredBy<MergeGridView>();
        Signal<MergeGameStateChangedSignal>().FiredBy<MergeGameViewModel>();
        Signal<MergeBoardBinHoveredSignal>().FiredBy<BinView>();
        Signal<MergeBoardBinAreaLeftSignal>().FiredBy<BinView>();
        Signal<MergeGameMergeableMergedSignal>().FiredBy<MergeablesMediator>();
        Signal<MergeGameMergeableDeletedSignal>().FiredBy<MergeablesMediator>();
    }

    /// <summary>
    /// The type arguments of a command must match the parameters of its method:
    /// RequestMoveCellFromToCommand is a Command&lt;int, int&gt; and goes to
    /// RequestMoveCellFromTo(int, int).
    /// </summary>
    protected override void BindCommands()
    {
        Command<RequestMergeEventOverviewCommand>().To((MergeEventController c) => c.RequestOverview);
        Command<RequestAddPlaceholderCommand>().To((MergeEventController c) => c.RequestPlaceholder);
        Command<RequestSupplyChestCommand>().To((MergeEventController c) => c.RequestSupplyChest);
        Command<RequestMoveCellFromToCommand>().To((MergeEventController c) => c.RequestMoveCellFromTo);
        Command<RequestDeleteMergeableCommand>().To((MergeEventController c) => c.RequestDeleteMergeable);
        Command<RequestCompleteOrderCommand>().To((MergeEventController c) => c.RequestCompleteOrder);
        Command<RequestDeclineOrderCommand>().To((MergeEventController c) => c.RequestDeclineOrder);
        Command<RequestInstantSkipOrderCommand>().To((MergeEventController c) => c.RequestSkipOrder);
    }

    protected override void BindModels()
    {
        Model<CellOrderConfigModel>().As<ICellOrderConfigManipulator>().As<ICellOrderConfigDataProvider>();
        Model<ChainsConfigModel>().As<IChainsConfigManipulator>().As<IChainsConfigDataProvider>();
        Model<MergeablesConfigModel>().As<IMergeablesConfigDataManipulator>().As<IMergeablesConfigDataProvider>();
        // The write interface is bound for MergeEventController alone, so changes to cells and
        // orders go through the controller, and other classes only read the board.
        Model<MergeBoardModel>().As<IMergeBoardModelDataProvider>()
            .As<IMergeBoardModelDataManipulator>(onlyFor: typeof(MergeEventController));
        // Stores nothing itself and computes each answer from the ICellOrderConfigDataProvider
        // bound above.
        Model<MergeBoardPositionDataProvider>().As<IMergeBoardPositionDataProvider>();
        Model<MergeRulesDataProvider>().As<IMergeRulesDataProvider>();
        Model<MergeGameViewModel>().As<IMergeGameViewModelDataManipulator>().As<IMergeGameViewModelDataProvider>();
        Model<OrderFulfillmentDataProvider>().As<IOrderFulfillmentDataProvider>();
        Model<MergeLocalizationProvider>().As<IMergeLocalizationProvider>();
        Model<MergeEventSpriteResolver>().As<IMergeEventSpriteResolver>();
    }

    protected override void BindControllers() => Controller<MergeEventController>();
}
