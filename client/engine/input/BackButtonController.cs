using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Screens;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Engine.Input;

/// <summary>
/// Lets Escape close something inside a window or a screen, such as an open description. Handlers need no registration. A
/// component handles Escape only while the player can see the component. A handler that is not a component handles Escape only
/// while no window is open.
/// </summary>
public interface IBackHandler
{
    /// <summary>Goes back one step. Returns false if there was nothing to close.</summary>
    bool GoBack();
}

/// <summary>Lets Escape go back one step: close something inside a window, close the window, or leave the screen.</summary>
public sealed class BackButtonController(
    BackButtonPressedSignal pressed, BackButtonPressedWithoutOpenDialogsSignal.Trigger pressedWithoutOpenDialogs,
    IDialogModelDataProvider dialogs, TriggerCloseButtonOnCurrentDialogCommand triggerCloseButton, OpenDialogCommand openDialog,
    IScriptedPlay script, Container container) : QuorController
{
    private readonly IBackHandler[] places =
    [
        .. FeatureParts.Find<IBackHandler>().Where(type => !type.IsAssignableTo(typeof(Component)))
            .Select(type => (IBackHandler)container.Create(type)),
    ];

    public void ShowExitGamePrompt() => AskWhetherToLeave(DialogConstants.ConfirmationPopupWithHardwareBackButton);

    protected override void SubscribeToBus() => Subscribe(pressed, OnBackButtonPressed);

    private void AskWhetherToLeave(Dialog<ConfirmationPopupParam> popup) => openDialog.Execute(
        popup,
        ConfirmationPopupParam.Create(this._("Warning!"), this._("Are you sure you want to leave the game?"))
            .SetOnConfirm(this._("Yes"), EngineUtils.QuitGame)
            .SetOnCancel(this._("No"), null));

    private void OnBackButtonPressed()
    {
        // If the player has opened a tooltip, Escape only closes the tooltip. The tooltip does that itself.
        if (script.IsActive || BaseTooltip.WasOneOpened)
            return;
        if (dialogs.CurrentOpenedDialog is { DialogParams: ErrorPopupConfiguration { OnlyRetries: true } }
            || dialogs.CurrentOpenedDialog?.Dialog == DialogConstants.ServerUpdateErrorPopup)
            AskWhetherToLeave(DialogConstants.ConfirmationPopupAboveErrors);
        else if (LeavesPart())
            return;
        else if (dialogs.HasOpenDialogs)
            triggerCloseButton.Execute();
        else
            pressedWithoutOpenDialogs.Fire();
    }

    // One Escape goes back in all visible components. With Any instead of Count, it would stop at the first one.
    private bool LeavesPart() => (!dialogs.HasOpenDialogs && Array.Exists(places, place => place.GoBack()))
        || Stage.Current.Scenes.FindAll<IBackHandler>().Count(part => IsSeen(((Component)part).Node) && part.GoBack()) > 0;

    // A component does not count as seen if the player has moved the map or scrolled a list so far that it is out of sight.
    private bool IsSeen(Node node) => node.GetInParents<Canvas>() is { Root.Enabled: true } canvas
        && node.GetInParents<AbstractWindowMediator>()?.DialogData == dialogs.CurrentOpenedDialog
        && BrixScreenSafeArea.SafeAreaRect.Overlaps(node.GetScreenRect(canvas))
        && node.GetInParents<ScrollView>()?.Viewport.WorldRect.Overlaps(node.WorldRect) != false;
}
