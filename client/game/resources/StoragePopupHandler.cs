/*
 * Decides whether collecting can go ahead at once or needs the player's consent. With enough
 * storage the callback runs directly; otherwise a confirmation popup opens with the text from
 * StorageExceedingMessageProvider and carries both callbacks.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Game.Resources;

public interface IStoragePopupHandler
{
    /// <summary>Calls <paramref name="onConfirm"/> if the storage has enough room. Otherwise, asks the player first.</summary>
    void Collect(ResourceCollection resourcesToCollect, Action onConfirm, Action? onCancel = null);
}

public sealed class StoragePopupHandler(
    IResourceModelDataProvider resources, StorageExceedingMessageProvider messages, OpenDialogCommand open)
    : IStoragePopupHandler
{
    /// <summary>
    /// onConfirm may run before this method returns or be left to the popup, so callers can't rely
    /// on either. onCancel matters only on the popup path.
    /// </summary>
    public void Collect(ResourceCollection resourcesToCollect, Action onConfirm, Action? onCancel = null)
    {
        if (resources.HasEnoughStorageFor(resourcesToCollect))
        {
            onConfirm();
            return;
        }

        var question =
            new ConfirmationPopupParam(this._("Not enough storage capacity"), messages.GetCollectMessage(resourcesToCollect));
        open.Execute(DialogConstants.ConfirmationPopup, question with { OnConfirm = onConfirm, OnCancel = onCancel });
    }
}
