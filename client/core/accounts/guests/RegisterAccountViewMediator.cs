/*
 * Connects the two registration buttons to their commands and decides whether they show.
 * Initialize does all the wiring once. After that, the registered signal updates the visibility,
 * and a failed guest conversion resets the registration.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Phones.Facebook;

namespace Tessary.Client.Core.Accounts.Guests;

/// <summary>The buttons with which a guest can register a full account. They are hidden from all other players.</summary>
public sealed class RegisterAccountViewMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button facebookRegisterButton = null!, emailRegisterButton = null!;

    /// <summary>
    /// Read at the moment of a click, so a dialog can still set it after Initialize has run.
    /// </summary>
    public bool WillLogoutAfterRegister { get; set; }

    [Inject]
    private void Initialize(
        IAccountModelDataProvider account,
        IFacebookService facebook,
        GuestStartEmailRegistrationCommand startEmail,
        GuestStartFBRegistrationCommand startFacebook,
        GuestResetRegistrationCommand resetRegistration,
        AccountUserRegisteredSignal registered,
        SoftGameExceptionSignal softGameException)
    {
        emailRegisterButton.Clicked += () => startEmail.Execute(WillLogoutAfterRegister);
        facebookRegisterButton.Clicked += () => startFacebook.Execute(WillLogoutAfterRegister);
        // Checked only here, whereas the visibility of the whole node is checked again after a
        // registration.
        facebookRegisterButton.Node.SetActive(facebook.IsAvailable);
        Node.SetActive(account.CanRegister());
        Subscribe(registered, () => Node.SetActive(account.CanRegister()));
        Subscribe(softGameException, exception =>
        {
            // The signal also brings exceptions with other codes, which are ignored here.
            if (exception.code == SoftGameExceptionCodes.PLAYER_CONVERT_GUEST_VALIDATION_FAILED)
                resetRegistration.Execute();
        });
    }
}
