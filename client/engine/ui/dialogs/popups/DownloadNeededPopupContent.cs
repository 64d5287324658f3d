/*
 * Confirming runs the command for the Download game state first and then closes this popup; no
 * dialog parameter is read.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui.Dialogs.Popups;

/// <summary>Sends the player to the download screen.</summary>
public sealed class DownloadNeededPopupContent : BaseContent
{
    [Inject] private readonly OpenGameStateCommand gameStateCommand = null!;

    [Callable]
    private void OnConfirm()
    {
        gameStateCommand.Execute(GameStateId.Download);
        Close();
    }
}
