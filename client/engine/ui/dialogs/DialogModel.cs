namespace Tessary.Client.Engine.Ui.Dialogs;

public interface IDialogModel
{
    /// <summary>The topmost modal window, else the current non-modal one.</summary>
    OpenedDialogData? CurrentOpenedDialog { get; }

    OpenedDialogData? CurrentNonModalDialog { get; }

    bool HasOpenDialogs { get; }

    /// <summary>The open window of that very entry.</summary>
    OpenedDialogData? GetOpenedDialogData(DialogBase dialog);

    bool HasOpenDialog(OpenedDialogData? window);
}

public interface IDialogModelDataProvider : IDialogModel
{
    /// <summary>A new list: the modal windows from the bottom, then the others from the oldest.</summary>
    List<OpenedDialogData> GetOpenDialogs();

    /// <summary>Whether a window of that entry's name is open.</summary>
    bool HasOpenDialog(DialogBase dialog);
}

public interface IDialogModelSetters
{
    void ShowModal(OpenedDialogData window);

    void ShowNonModal(OpenedDialogData? window);

    void Close(OpenedDialogData window);
}

/// <summary>
/// The open windows and their order. Its signals are fired in the middle of its operations, which may be re-entered.
/// </summary>
public sealed class DialogModel(
    DialogOpenedSignal.Trigger opened, DialogClosedSignal.Trigger closed, AllDialogClosedSignal.Trigger allClosed,
    AfterAllDialogClosedSignal.Trigger afterAllClosed) : InvalidatableModel, IDialogModelDataProvider, IDialogModelSetters
{
    private const int SORT_ORDER_INCREMENT_STEP = 10;

    private readonly List<OpenedDialogData> modalDialogs = [];

    /// <summary>
    /// The last window is shown. The modal windows that it hides are in the list too, until the window below them is shown again.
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
        // Clears the flag only if the window was hidden: its show animation sets it again, and a shown window plays none.
        window.FinishedAnimating &= window.IsShown;
        window.IsShown = true;
        window.DialogOpenedTriggerFired = false;
        dialogHashSet.Add(window);
        opened.Fire(window);
        window.DialogOpenedTriggerFired = true;
    }
}
