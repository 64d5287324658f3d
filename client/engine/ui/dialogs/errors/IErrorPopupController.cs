using Tessary.Client.Core.Communication;

namespace Tessary.Client.Engine.Ui.Dialogs.Errors;

public interface IErrorPopupController
{
    /// <summary>Its only way out is a new login; for status 503 it announces the server's update instead.</summary>
    void OpenUnrecoverableErrorPopup(IError? error);

    void OpenGenericErrorPopup(ErrorPopupConfiguration config);
}
