/*
 * Binds the one controller class to both interfaces, so retry code depends on IRetryPopup alone.
 */
using Tessary.Client.Core.Communication.Retry;

namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

public sealed class PopupConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers() => Controller<ErrorPopupController>().As<IErrorPopupController>().As<IRetryPopup>();
}
