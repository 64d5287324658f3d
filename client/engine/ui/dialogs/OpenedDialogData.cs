namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>One open window, from its opening to its close.</summary>
public sealed class OpenedDialogData(DialogData request)
    : DialogData(request.Dialog, request.DialogParams, request.ContentToShow, request.CloseGroup)
{
    public string DialogName => Dialog.Name;

    /// <summary>False while a newer non-modal window has taken its place.</summary>
    public bool IsShown { get; internal set; }

    /// <summary>Whether its show animation has ended; until then neither the back key nor the dimmer closes it.</summary>
    public bool FinishedAnimating { get; internal set; }

    public bool ShouldUseAnimationsForHiding { get; set; } = true;

    /// <summary>Its canvas's sorting order.</summary>
    public int Order { get; internal set; }

    /// <summary>False only while <see cref="DialogOpenedSignal"/> is being delivered for it.</summary>
    public bool DialogOpenedTriggerFired { get; internal set; }

    /// <summary>Whether its view is being removed.</summary>
    public bool IsClosing { get; internal set; }
}
