namespace Tessary.Client.Engine.Ui.Dialogs;

public interface IDialogModelSetters
{
    void ShowModal(OpenedDialogData window);

    void ShowNonModal(OpenedDialogData? window);

    void Close(OpenedDialogData window);
}
