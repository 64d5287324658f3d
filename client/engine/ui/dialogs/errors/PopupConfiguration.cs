using Tessary.Client.Core.Communication.Retry;

namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

[Place(28)]
public sealed class PopupConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers() => Controller<ErrorPopupController>().As<IErrorPopupController>().As<IRetryPopup>();
}
