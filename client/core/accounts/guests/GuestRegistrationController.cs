using Tessary.Client.Core.Accounts.Facebook;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Game.Quests.Characters;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Core.Accounts.Guests;

/// <summary>Starts the ways by which a guest becomes a full account, and thanks the player at their end.</summary>
public sealed class GuestRegistrationController(
    IGuestRegistrationDataProvider registration,
    IGuestRegistrationDataSetter registrationSetter,
    IOwnPlayerModelDataProvider player,
    IFacebookModelSetter facebook,
    OpenDialogCommand openDialog,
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
        openDialog.Execute(player.IsNameChangeable ? DialogConstants.CreateUsername : DialogConstants.CreatePassword);
    }

    public void FailRegistration() => facebook.Reset();

    public void RegisterGuestComplete()
    {
        openDialog.Execute(DialogConstants.Mentor, MentorWindowParameter.Saying(
            this._("MOBILE_133|Thank you for your registration, %s.", player.Username),
            onClose: registration.ShouldLogoutAfterRegistering ? manualLogout.Execute : null));
        registrationSetter.ShouldLogoutAfterRegistering = false;
    }

    private void OnFacebookError(string message)
    {
        facebook.Reset();
        ErrorTracking.RecordException("FacebookLoginError", message);
        openDialog.Execute(DialogConstants.GenericErrorPopup, new FacebookErrorConfigurationWithoutLogout());
    }
}
