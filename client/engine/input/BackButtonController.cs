using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Engine.Input;

/// <summary>Escape goes back one step: out of a window, a side panel or a city mode, or wherever the screen leads.</summary>
public sealed class BackButtonController(
    BackButtonPressedSignal pressed, BackButtonPressedWithoutOpenDialogsSignal.Trigger pressedWithoutOpenDialogs,
    IDialogModelDataProvider dialogs, TriggerCloseButtonOnCurrentDialogCommand triggerCloseButton, OpenDialogCommand openDialog,
    ITutorialModelDataProvider tutorial, ISidePanelViewDataProvider sidePanels, CloseSidePanelCommand closeSidePanel,
    ICityActionStateDataProvider cityMode, CancelCityModeSignal.Trigger cancelCityMode) : QuorController
{
    public void ShowExitGamePrompt() => AskWhetherToLeave(DialogConstants.ConfirmationPopupWithHardwareBackButton);

    protected override void SubscribeToBus() => Subscribe(pressed, OnBackButtonPressed);

    private void AskWhetherToLeave(Dialog<ConfirmationPopupParam> popup) => openDialog.Execute(
        popup,
        ConfirmationPopupParam.Create(this._("Warning!"), this._("Are you sure you want to leave the game?"))
            .SetOnConfirm(this._("Yes"), EngineUtils.QuitGame)
            .SetOnCancel(this._("No"), null));

    private void OnBackButtonPressed()
    {
        // Whoever has opened a tooltip leaves that first. It closes by itself.
        if (tutorial.IsTutorialCurrentlyActive || BaseTooltip.WasOneOpened)
            return;
        if (dialogs.CurrentOpenedDialog is { DialogParams: ErrorPopupConfiguration { OnlyRetries: true } }
            || dialogs.CurrentOpenedDialog?.Dialog == DialogConstants.ServerUpdateErrorPopup)
            AskWhetherToLeave(DialogConstants.ConfirmationPopupAboveErrors);
        else if (dialogs.HasOpenDialogs)
            triggerCloseButton.Execute();
        else if (sidePanels.IsAnyPanelExpanded())
            closeSidePanel.Execute();
        else if (cityMode.CurrentState is { IsEditing: true })
            cancelCityMode.Fire();
        else
            pressedWithoutOpenDialogs.Fire();
    }
}
