/*
 * Reacts to two signals that it subscribes to in its constructor. When a chest has been opened, it
 * picks the reward window that fits the chest, either the royal pass window or the reward screen
 * of the current theme. When the currency event finishes, it closes the open windows that belong
 * to events.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events;

/// <summary>
/// Shows the rewards from event chests and the royal pass, and closes the windows of an event when the event ends.
/// </summary>
public sealed class CurrencyEventViewController : SignalSubscriber
{
    private readonly OpenDialogCommand openDialog;
    private readonly ICurrencyEventDataProvider currencyEvent;
    private readonly ICurrencyEventAssetProvider assets;
    private readonly IDialogModelDataProvider dialogs;
    private readonly CloseDialogCommand closeDialog;

    public CurrencyEventViewController(
        OpenDialogCommand openDialog, ICurrencyEventDataProvider currencyEvent, ICurrencyEventAssetProvider assets,
        ChestOpenedSignal opened, CurrencyEventFinishedSignal finished, IDialogModelDataProvider dialogs,
        CloseDialogCommand closeDialog)
    {
        this.openDialog = openDialog;
        this.currencyEvent = currencyEvent;
        this.assets = assets;
        this.dialogs = dialogs;
        this.closeDialog = closeDialog;
        Subscribe(opened, OnChestOpened);
        Subscribe(finished, CloseEventWindows);
    }

    /// <summary>
    /// A dialog counts as an event window if it has a group other than the two excluded here. The
    /// two dialogs named below are created without a group, so they have to be listed one by one.
    /// </summary>
    private static bool IsOfEvent(DialogBase dialog) =>
        dialog.Group is not (DialogGroup.NONE or DialogGroup.DYNAMIC_CRM_SCREENS)
        || dialog == DialogConstants.DailyExclusiveReRollConfirmationPopup || dialog == DialogConstants.RoyalPassBuyingReward;

    private void CloseEventWindows()
    {
        // Dialogs that are already closing are skipped, so they do not get a second close command.
        foreach (var open in dialogs.GetOpenDialogs().Where(open => !open.IsClosing && IsOfEvent(open.Dialog)))
            closeDialog.Execute(open);
    }

    private void OnChestOpened(ChestConfig chest, IReadOnlyList<IReward> rewards)
    {
        if (currencyEvent.GetActiveEvent() is not { } active)
            return;
        var param = new OpenCurrencyEventRewardDialogParams(chest.Id, rewards);
        // The subtype must match too, so a feature token chest from elsewhere does not open the
        // royal pass window.
        if (chest.Type == ChestType.FEATURE_TOKEN && chest.SubType == active.SubType)
            openDialog.Execute(DialogConstants.RoyalPassBuyingReward, param, DialogConstants.RoyalPassBuyingRewardContent);
        else if (currencyEvent.HasChest(chest.Id) && assets.GetEventAssetMapping() is { EventRewardScreen: { } screen } mapping)
            openDialog.Execute(screen, param, mapping.EventRewardScreenContent);
    }
}
