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
