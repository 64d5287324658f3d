namespace Tessary.Client.Engine.Ui.Dialogs;

public interface IDialogModelDataProvider : IDialogModel
{
    /// <summary>A new list: the modal windows from the bottom, then the others from the oldest.</summary>
    List<OpenedDialogData> GetOpenDialogs();

    /// <summary>Whether a window of that entry's name is open.</summary>
    bool HasOpenDialog(DialogBase dialog);
}
