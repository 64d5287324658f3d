/*
 * Sets up an error popup's window and title from the ErrorPopupConfiguration it was opened with.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

public sealed class ErrorPopupMediator : AbstractWindowMediator
{
    public override void Init(OpenedDialogData dialogData)
    {
        var configuration = (ErrorPopupConfiguration)dialogData.DialogParams!;
        // Must come before base.Init and the Title read, which may need the injected members.
        Container.Inject(configuration);
        base.Init(dialogData);
        SetWindowTitle(configuration.Title);
    }
}
