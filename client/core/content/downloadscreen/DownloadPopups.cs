/*
 * Opens and closes the popups of the download screen in response to signals. Begin must be called
 * once the object is created, since it stores the callback and handles problems that came before
 * the subscriptions. Error popups are tracked by stop reason in errorPopups, and the cellular
 * question in its own field, so that a repeated signal does not open a second window. Consent to
 * cellular data calls back to the screen, while refusal leaves the visit or logs the player out,
 * unless Wi-Fi has become available.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Core.Content.DownloadScreen;

/// <summary>
/// The popups of the download screen. Each kind of popup is open at most once. Disposing this object closes all of them.
/// </summary>
internal sealed class DownloadPopups(
    IDownloadMediatorDataProvider data,
    IQuorAssetDownloadConfig config,
    IAssetDownloadStatusDataProvider status,
    INetworkConnection network,
    IDialogModelDataProvider dialogs,
    IInterruptedVisit visit,
    IAccountController accountController,
    OpenDialogCommand openDialog,
    CloseDialogCommand closeDialog,
    CloseDialogTypeCommand closeDialogType,
    ReturnToPreviousGameStateCommand returnToPreviousGameState) : SignalSubscriber
{
    /// <summary>
    /// An entry is removed only by Close, so it can outlive a window that was closed in another
    /// way. Readers must therefore check IsClosing as well.
    /// </summary>
    private readonly Dictionary<DownloadStopReason, OpenedDialogData> errorPopups = [];
    private OpenedDialogData? openedCellularConfirmDialog;
    private Action? onCellularAllowed;

    /// <summary>Opens the popups for problems that arose while the screen was loading.</summary>
    public void Begin(Action onCellularAllowed)
    {
        this.onCellularAllowed = onCellularAllowed;
        // Disk space is tested first, so a shortage takes precedence over a recorded pause reason.
        if (!config.HasEnoughDiskSpace())
            OnDownloadPaused(DownloadStopReason.OutOfDiskSpace);
        else if (status.PauseReason is { } reason)
            OnDownloadPaused(reason);
        // The cellular question is held back while an error popup is recorded. OnDiskSpaceChanged
        // asks it after closing the disk space popup.
        if (errorPopups.Count == 0)
            CheckConfirmationPopups(network.Status);
    }

    public override void Dispose()
    {
        base.Dispose();
        // The keys are copied first, because Close removes entries from the same dictionary.
        Close([.. errorPopups.Keys]);
        // Closed by type, because the window of the manifest error is not kept in a field.
        closeDialogType.Execute(DialogConstants.ConfirmationPopup);
    }

    [Inject]
    private void Listen(
        NetworkReachabilityChangedSignal networkChanged,
        DownloadPausedSignal paused,
        DiskSpaceChangedSignal diskSpaceChanged,
        RetryAssetDownloadAfterErrorSignal retry,
        ManifestDownloadRetrySignal manifestRetried)
    {
        Subscribe(networkChanged, CheckConfirmationPopups);
        Subscribe(paused, OnDownloadPaused);
        Subscribe(diskSpaceChanged, OnDiskSpaceChanged);
        Subscribe(retry, OnRetryAssetDownloadAfterError);
        Subscribe(manifestRetried, OpenManifestDownloadErrorPopup);
    }

    private void OnDownloadPaused(DownloadStopReason reason)
    {
        // Other reasons give null and open nothing. The size for the disk space popup is rounded
        // down to whole megabytes but is at least 1: 5,242,880 bytes give 5, and 300,000 bytes
        // give 1.
        ErrorPopupConfiguration? popup = reason switch
        {
            DownloadStopReason.DownloadError => new AssetDownloadErrorPopupConfiguration(),
            DownloadStopReason.WriteError => new AssetWriteErrorPopupConfiguration(),
            DownloadStopReason.OutOfDiskSpace => new DiskSpaceErrorPopupConfiguration(data.GetNeededDiskSpaceInMegaBytes()),
            _ => null,
        };
        // The pattern reads as "no window, or one that is closing", so a problem that returns
        // while its old popup is closing gets a new one.
        if (popup is not null && errorPopups.GetValueOrDefault(reason) is null or { IsClosing: true })
            openDialog.Execute(DialogConstants.RetryErrorPopup, popup, callback: window => errorPopups[reason] = window);
    }

    private void OnDiskSpaceChanged()
    {
        if (!config.HasEnoughDiskSpace())
            return;
        Close(DownloadStopReason.OutOfDiskSpace);
        CheckConfirmationPopups(network.Status);
    }

    private void OnRetryAssetDownloadAfterError()
    {
        // Removing the entries here lets the same error open a fresh popup if the retry fails too.
        Close(DownloadStopReason.WriteError, DownloadStopReason.DownloadError);

        // Without free disk space the downloader stays paused and fires no signal, so the popup is opened here.
        if (!config.HasEnoughDiskSpace())
            OnDownloadPaused(DownloadStopReason.OutOfDiskSpace);
    }

    private void Close(params DownloadStopReason[] reasons)
    {
        foreach (var reason in reasons)
        {
            if (errorPopups.Remove(reason, out var window))
                closeDialog.Execute(window);
        }
    }

    private void OpenManifestDownloadErrorPopup()
    {
        // The cellular question uses the same dialog type. If either is open, this message is
        // dropped, not queued.
        if (dialogs.HasOpenDialog(DialogConstants.ConfirmationPopup))
            return;
        var message = this._("MOBILE_192|Failed looking for new buildings. Please check your internet connection.");
        openDialog.Execute(
            DialogConstants.ConfirmationPopup, ConfirmationPopupParam.Create(this._("Error"), message).SetShowCancel(false));
    }

    private void CheckConfirmationPopups(NetworkReachability reachability)
    {
        // The question is needed only on a carrier network without consent. This method runs at
        // each network change, so a window that is still open must not be doubled.
        if (!data.ShouldShowCellularPopup(reachability) || openedCellularConfirmDialog is { IsClosing: false })
            return;
        var message = this._("MOBILE_29|New game data is available for download.") + "\n"
            + this._("MOBILE_29|A Wi-Fi connection is recommended.");
        var question = ConfirmationPopupParam.Create(this._("MOBILE_29|Download additional content"), message)
            .SetOnConfirm(this._("Proceed"), OnAllowCellularDownloadConfirm)
            .SetOnCancel(this._("Cancel"), OnAllowCellularDownloadCancel);
        openDialog.Execute(DialogConstants.ConfirmationPopup, question, callback: window => openedCellularConfirmDialog = window);
    }

    private void OnAllowCellularDownloadConfirm()
    {
        openedCellularConfirmDialog = null;
        // The network may have changed while the question was open. Consent given when the device
        // is no longer on a carrier network is not kept, so a later switch to cellular asks again.
        config.IsCellularDownloadAllowed = network.Status == NetworkReachability.ReachableViaCarrierDataNetwork;
        onCellularAllowed?.Invoke();
    }

    private void OnAllowCellularDownloadCancel()
    {
        closeDialog.Execute(openedCellularConfirmDialog);
        openedCellularConfirmDialog = null;
        // On Wi-Fi the refusal no longer matters, and the download may go on. In all other cases,
        // even without a network, the player leaves this screen.
        if (network.Status == NetworkReachability.ReachableViaLocalAreaNetwork)
            return;
        if (visit.IsUnderWay)
        {
            ErrorTracking.Log("Player declined download while visiting city");
            visit.GiveUp();
            returnToPreviousGameState.Execute();
        }
        else
        {
            ErrorTracking.Log("Player declined download for own city");
            accountController.WorldLogout(true);
        }
    }
}
