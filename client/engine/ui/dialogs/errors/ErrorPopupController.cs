/*
 * Picks the popup for an error or a failed asset download, and keeps the timeout popup that retry
 * code opens and closes. The public methods choose a dialog and pass it a configuration. The two
 * IRetryPopup methods share retryPopup: Open stores the window through a callback, and Close hands
 * that window to the close command.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Retry;
using Tessary.Client.Core.Content.Manifests.Download;

namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

public interface IErrorPopupController
{
    /// <summary>
    /// Opens a popup whose button logs the player in again. For status 503, opens a popup that waits for the end of an update.
    /// </summary>
    void OpenUnrecoverableErrorPopup(IError? error);

    void OpenGenericErrorPopup(ErrorPopupConfiguration config);
}

public sealed class ErrorPopupController(OpenDialogCommand open, CloseDialogCommand close, IDialogModelDataProvider dialogs)
    : QuorController, IErrorPopupController, IRetryPopup
{
    private const int UnderMaintenance = 503;

    private OpenedDialogData? retryPopup;

    public void OpenUnrecoverableErrorPopup(IError? error)
    {
        // A null error makes this null == 503, which is false, so it gets the login popup.
        if (error?.ErrorCode == UnderMaintenance)
            open.Execute(DialogConstants.ServerUpdateErrorPopup);
        else
            open.Execute(DialogConstants.RetryErrorPopup, new UnrecoverableErrorPopupConfiguration(error));
    }

    public void OpenGenericErrorPopup(ErrorPopupConfiguration config) => open.Execute(DialogConstants.GenericErrorPopup, config);

    void IRetryPopup.Open()
    {
        // A repeated Open adds no second popup while the stored one is open. Close leaves the
        // field set, so the provider must decide, not a null test.
        if (!dialogs.HasOpenDialog(retryPopup))
            open.Execute(
                DialogConstants.RetryErrorPopup, new TimeoutErrorPopupConfiguration(), callback: window => retryPopup = window);
    }

    void IRetryPopup.Close() => close.Execute(retryPopup);

    /// <summary>
    /// The signal's payload is dropped, and the null passed on leads to the login popup.
    /// </summary>
    [Inject]
    private void Listen(AssetsDownloadErrorSignal downloadFailed) =>
        Subscribe(downloadFailed, _ => OpenUnrecoverableErrorPopup(null));
}
