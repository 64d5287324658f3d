namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

public interface IDialogSystemDataProvider
{
    /// <summary>None until the window has been shown once, and from its close on.</summary>
    AbstractWindowMediator? GetMediatorForOpenDialogData(OpenedDialogData window);
}
