/*
 * Links the help model to its window. When a player is assigned, OpenOrClose opens the window and
 * keeps the opened dialog in window. Each later DialogOpenedSignal is compared with that field,
 * and a match reloads the wonders.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>
/// Opens the window with another player's wonders, and loads the wonders again whenever the player returns to that window.
/// </summary>
public sealed class AWHelpMediator : SignalSubscriber
{
    private readonly IAWHelpModelDataProvider help;
    private readonly OpenDialogCommand openDialog;
    private readonly CloseDialogCommand closeDialog;
    private OpenedDialogData? window;

    public AWHelpMediator(
        IAWHelpModelDataProvider help, OpenDialogCommand openDialog, CloseDialogCommand closeDialog,
        ReloadAWHelpOtherPlayerModelCommand reload, AWHelpModelPlayerAssignedSignal playerAssigned,
        DialogOpenedSignal windowOpened)
    {
        this.help = help;
        this.openDialog = openDialog;
        this.closeDialog = closeDialog;
        Subscribe(playerAssigned, OpenOrClose);
        Subscribe(windowOpened, opened =>
        {
            // The signal can also concern other windows, which must not cause a reload.
            if (opened == window)
                reload.Execute();
        });
    }

    private void OpenOrClose()
    {
        // The signal carries no player, so the model is asked: a player means open, null means
        // close.
        if (help.GetCurrentPlayer() is { } player)
        {
            openDialog.Execute(new DialogData(DialogConstants.AWHelpOption, player), opened => window = opened);
        }
        else if (window is not null)
        {
            closeDialog.Execute(window);
            // Forgotten after closing, so that another signal without a player does not close the
            // same window twice.
            window = null;
        }
    }
}
