/*
 * Binds the tile event's signals, commands and models for dependency injection. Commands for board
 * requests and moves lead to TileEventController, while commands for tool selection, highlights
 * and pending flags lead to TileEventViewController. The controllers write through the manipulator
 * interfaces, and other classes read through the data provider interfaces and learn about changes
 * from the signals.
 */
namespace Tessary.Client.Game.Events.Tiles;

public sealed class TileEventConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<TileEventCellsSetSignal>().FiredBy<TileEventModel>();
        Signal<TileEventCellsUpdatedSignal>().FiredBy<TileEventModel>();
        Signal<TileEventCellColumnAddedSignal>().FiredBy<TileEventModel>();
        Signal<TileEventViewCellsUpdatedSignal>().FiredBy<TileEventViewModel>();
        // Comes from the controller and not from the model, because flying icons follow from
        // server answers about collected rewards and reveal charges, not from a change of the
        // cells.
        Signal<TileEventFlyingBlimpResourceCollectedSignal>().FiredBy<TileEventController>();
        Signal<TileEventScrollAnimationFinishedSignal>().FiredBy<TileEventViewModel>();
        Signal<TileEventToolSelectionChangedSignal>().FiredBy<TileEventViewModel>();
        Signal<TileEventRevealPowerUsedSignal>().FiredBy<TileEventController>();
    }

    protected override void BindCommands()
    {
        Command<GetTileEventCommand>().To((TileEventController c) => c.GetTileEvent);
        Command<UseTileEventRevealPowerCommand>().To((TileEventController c) => c.UseRevealPower);
        Command<UseTileEventToolCommand>().To((TileEventController c) => c.UseTool);
        Command<ClaimTileEventRewardCommand>().To((TileEventController c) => c.CollectReward);
        Command<ChangeSelectedTileMechanicToolCommand>().To((TileEventViewController c) => c.ChangeSelectedTool);
        Command<ResetSelectedTileMechanicToolCommand>().To((TileEventViewController c) => c.ResetSelectedTool);
        Command<ChangeHighlightCellCommand>().To((TileEventViewController c) => c.ChangeTargetCell);
        Command<LeaveHighlightCellCommand>().To((TileEventViewController c) => c.LeaveHighlightCell);
        Command<SetScrollAnimationPendingCommand>().To((TileEventViewController c) => c.SetScrollAnimationPending);
        Command<SetToolUsagePendingCommand>().To((TileEventViewController c) => c.SetToolUsagePending);
    }

    protected override void BindModels()
    {
        // The write interface is bound for TileEventController only. Another class that needs a
        // changed board has to go through a command, so that the board keeps following the
        // server's answers.
        Model<TileEventModel>().As<ITileEventDataProvider>().As<ITileEventManipulator>(onlyFor: typeof(TileEventController));
        Model<TileEventTileConfigurationFactory>().As<ITileEventTileConfigurationFactory>();
        Model<TileEventSpriteResolver>().As<ITileEventSpriteResolver>();
        Model<TileEventViewModel>().As<ITileEventViewDataProvider>()
            .As<ITileEventViewManipulator>(onlyFor: typeof(TileEventViewController));
        Model<TileEventHelpTooltips>().AsSelf();
        // Here the write interface is bound without such a restriction, so the tool rules can be
        // set from outside this feature's controllers.
        Model<TileEventToolConfigModel>().As<ITileEventToolConfigDataProvider>().As<ITileEventToolConfigManipulator>();
    }
}
