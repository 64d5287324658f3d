namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>One open window, from its opening to its close.</summary>
public sealed class OpenedDialogData(DialogData request)
    : DialogData(request.Dialog, request.DialogParams, request.ContentToShow, request.CloseGroup)
{
    public string DialogName => Dialog.Name;

    /// <summary>Whether the window is shown. A non-modal window is hidden while a newer one has taken its place.</summary>
    public bool IsShown { get; internal set; }

    /// <summary>Whether the show animation has ended. Until then, a tap outside does not close the window.</summary>
    public bool FinishedAnimating { get; internal set; }

    public bool ShouldUseAnimationsForHiding { get; set; } = true;

    /// <summary>The sorting order of the window's canvas.</summary>
    public int Order { get; internal set; }

    /// <summary>
    /// Whether all subscribers have received <see cref="DialogOpenedSignal"/>. Until then, the window cannot close.
    /// </summary>
    public bool DialogOpenedTriggerFired { get; internal set; }

    /// <summary>Whether the window's view is being removed.</summary>
    public bool IsClosing { get; internal set; }
}
