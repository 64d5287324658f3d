using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>Tells the player that a sign-in has failed. The popup's button leads to the login screen.</summary>
public sealed class FacebookErrorPopup(OpenDialogCommand openDialog, ManualLogoutCommand manualLogout)
{
    public void OnFacebookAuthenticationError(string message) => Open("FacebookLoginError", message);

    public void Open(string errorKey, string message)
    {
        ErrorTracking.RecordException(errorKey, message);
        openDialog.Execute(DialogConstants.GenericErrorPopup, new FacebookErrorConfiguration(manualLogout));
    }
}
