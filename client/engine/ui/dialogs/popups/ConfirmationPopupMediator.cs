/*
 * Titles the window from its ConfirmationPopupParam, a struct, so the cast throws on null or
 * another type.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui.Dialogs.Popups;

public sealed class ConfirmationPopupMediator : AbstractWindowMediator
{
    public override void Init(OpenedDialogData dialogData)
    {
        base.Init(dialogData);
        SetWindowTitle(((ConfirmationPopupParam)dialogData.DialogParams!).Title);
    }
}
