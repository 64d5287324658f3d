/*
 * Starts a guest's registration and brings it to an end. Both Start methods save the logout wish
 * in the registration model and then hand over to a command or dialog, so the outcome arrives
 * later, in RegisterGuestComplete, FailRegistration or OnFacebookError. The saved flag is the only
 * link between the start and the thanks at the end.
 */
using Tessary.Client.Core.Phones.Facebook;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Accounts.Guests;

/// <summary>Lets a guest register a full account by e-mail or with Facebook, and thanks the player afterwards.</summary>
public sealed class GuestRegistrationController(
    IGuestRegistrationDataProvider registration,
    IGuestRegistrationDataSetter registrationSetter,
    IPlayerIdentity player,
    IFacebookModelSetter facebook,
    IDialogModelDataProvider dialogs,
    OpenDialogCommand openDialog,
    TellPlayerCommand tellPlayer,
    ManualLogoutCommand manualLogout,
    ConvertGuestToFacebookCommand convertGuestToFacebook)
{
    public void StartRegistrationFB(bool shouldLogOut)
    {
        registrationSetter.ShouldLogoutAfterRegistering = shouldLogOut;
        convertGuestToFacebook.Execute(OnFacebookError);
    }

    public void StartRegistrationMail(bool shouldLogOut)
    {
        registrationSetter.ShouldLogoutAfterRegistering = shouldLogOut;
        // A guest who can still change the name starts with the username dialog, any other guest
        // with the password dialog.
        openDialog.Execute(player.IsNameChangeable ? DialogConstants.CreateUsername : DialogConstants.CreatePassword);
    }

    public void FailRegistration() => facebook.Reset();

    public void RegisterGuestComplete()
    {
        // If the logout window is no longer open, the player has decided not to log out.
        var wantsOut = registration.ShouldLogoutAfterRegistering
            && dialogs.HasOpenDialog(DialogConstants.LogoutConfirmationPopup);
        // The logout is only handed over as a callback here. With null, the player just sees the
        // message and stays logged in.
        tellPlayer.Execute(
            this._("MOBILE_133|Thank you for your registration, %s.", player.Username),
            wantsOut ? manualLogout.Execute : null);
        // Cleared only after wantsOut has been worked out from it, so that this wish cannot affect
        // a later registration.
        registrationSetter.ShouldLogoutAfterRegistering = false;
    }

    private void OnFacebookError(string message)
    {
        facebook.Reset();
        ErrorTracking.RecordException("FacebookLoginError", message);
        openDialog.Execute(DialogConstants.GenericErrorPopup, new FacebookErrorConfigurationWithoutLogout());
    }
}
