namespace Tessary.Client.Engine.Ui.Dialogs;

public interface IDialogModel
{
    /// <summary>The topmost modal window or, if there is none, the non-modal window that is shown.</summary>
    OpenedDialogData? CurrentOpenedDialog { get; }

    OpenedDialogData? CurrentNonModalDialog { get; }

    bool HasOpenDialogs { get; }

    /// <summary>
    /// Returns the open window of this dialog, or null. Compares dialogs and not their names, because a few share a name.
    /// </summary>
    OpenedDialogData? GetOpenedDialogData(DialogBase dialog);

    bool HasOpenDialog(OpenedDialogData? window);
}

public interface IDialogModelDataProvider : IDialogModel
{
    /// <summary>
    /// Returns a new list. The modal windows come first, from bottom to top. The non-modal windows follow, and only the last of
    /// them is shown.
    /// </summary>
    List<OpenedDialogData> GetOpenDialogs();

    /// <summary>Whether a window is open for this dialog, or for another dialog with the same name.</summary>
    bool HasOpenDialog(DialogBase dialog);
}

public interface IDialogModelSetters
{
    void ShowModal(OpenedDialogData window);

    void ShowNonModal(OpenedDialogData? window);

    void Close(OpenedDialogData window);
}

/// <summary>
/// Keeps the open windows and their order. The methods fire signals before they have finished, and subscribers may call the
/// methods again.
/// </summary>
public sealed class DialogModel(
    DialogOpenedSignal.Trigger opened, DialogClosedSignal.Trigger closed, AllDialogClosedSignal.Trigger allClosed,
    AfterAllDialogClosedSignal.Trigger afterAllClosed) : InvalidatableModel, IDialogModelDataProvider, IDialogModelSetters
{
    private const int SORT_ORDER_INCREMENT_STEP = 10;

    private readonly List<OpenedDialogData> modalDialogs = [];

    /// <summary>
    /// The non-modal windows, of which only the last one is shown. The list also holds modal windows while a non-modal window
    /// hides them (see <see cref="DialogBase.HidesModal"/>).
    /// </summary>
    private readonly List<OpenedDialogData> nonModalDialogs = [];

    private readonly HashSet<OpenedDialogData> dialogHashSet = [];

    public OpenedDialogData? CurrentOpenedDialog => modalDialogs.Count > 0 ? modalDialogs[^1] : CurrentNonModalDialog;

    public OpenedDialogData? CurrentNonModalDialog => nonModalDialogs.Count > 0 ? nonModalDialogs[^1] : null;

    public bool HasOpenDialogs => dialogHashSet.Count > 0;

    public List<OpenedDialogData> GetOpenDialogs() => [.. modalDialogs, .. nonModalDialogs];

    public OpenedDialogData? GetOpenedDialogData(DialogBase dialog) => GetOpenDialogs().Find(window => window.Dialog == dialog);

    public bool HasOpenDialog(DialogBase dialog) => dialogHashSet.Any(window => window.DialogName == dialog.Name);

    public bool HasOpenDialog(OpenedDialogData? window) => window is not null && dialogHashSet.Contains(window);

    public void ShowModal(OpenedDialogData window)
    {
        var higher = modalDialogs.FindIndex(other => other.Dialog.Priority > window.Dialog.Priority);
        modalDialogs.Insert(higher < 0 ? modalDialogs.Count : higher, window);
        for (var i = 0; i < modalDialogs.Count; i++)
            modalDialogs[i].Order = window.Dialog.BaseLayer + SORT_ORDER_INCREMENT_STEP * (i + 1);
        Show(window);
    }

    public void ShowNonModal(OpenedDialogData? window)
    {
        if (window is null)
            return;
        if (window.Dialog.HidesModal)
        {
            var popups = modalDialogs.FindAll(popup => popup.Dialog.Priority == DialogPriority.Normal);
            popups.ForEach(popup => modalDialogs.Remove(popup));
            nonModalDialogs.AddRange(popups);
        }

        nonModalDialogs.Remove(window);
        nonModalDialogs.ForEach(other => other.IsShown = false);
        nonModalDialogs.Add(window);
        window.Order = window.Dialog.BaseLayer;
        Show(window);
    }

    public void Close(OpenedDialogData window)
    {
        var wasCurrent = window == CurrentNonModalDialog;
        if (!modalDialogs.Remove(window) && !nonModalDialogs.Remove(window))
            return;
        if (wasCurrent)
            ShowWhatWasCovered();
        dialogHashSet.Remove(window);
        closed.Fire(window);
        if (HasOpenDialogs)
            return;
        allClosed.Fire();
        afterAllClosed.Fire();
    }

    public override void Invalidate()
    {
        modalDialogs.Clear();
        nonModalDialogs.Clear();
        dialogHashSet.Clear();
    }

    private void ShowWhatWasCovered()
    {
        var first = nonModalDialogs.FindLastIndex(window => !window.Dialog.IsModal) + 1;
        var popups = nonModalDialogs[first..];
        nonModalDialogs.RemoveRange(first, popups.Count);
        ShowNonModal(CurrentNonModalDialog);
        popups.ForEach(ShowModal);
    }

    private void Show(OpenedDialogData window)
    {
        // If the window was hidden, its show animation begins now, so `FinishedAnimating` becomes false. A window that is already
        // shown plays no animation and keeps the value.
        window.FinishedAnimating &= window.IsShown;
        window.IsShown = true;
        window.DialogOpenedTriggerFired = false;
        dialogHashSet.Add(window);
        opened.Fire(window);
        window.DialogOpenedTriggerFired = true;
    }
}
