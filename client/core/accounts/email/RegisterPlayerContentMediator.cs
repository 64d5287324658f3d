/*
 * Collects the address and password in the first step and the newsletter choice in the second, and
 * only then sends one registration request. The window closes when AccountUserRegisteredSignal
 * fires.
 */
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>Registers a guest by e-mail. <see cref="Guests.GuestRegistrationController"/> then thanks the player.</summary>
public sealed class RegisterPlayerContentMediator : DirectPlayAccountContentMediator
{
    [Inject] private readonly RegisterDirectPlayAccountCommand register = null!;

    protected override string GetEmailWindowTitle() => this._("MOBILE_133|Take your time to sign up:");

    protected override void OnConfirmClick()
    {
        if (State == WindowState.EmailState)
            SwitchTo(WindowState.NewsletterState);
        else
            register.Execute(Email, Password, WantsNewsletter);
    }

    protected override void OnSoftGameException(int code)
    {
        // The server checks the data only after the second step, so a refusal leads back to the
        // fields, which keep their text.
        if (code == SoftGameExceptionCodes.PLAYER_CONVERT_GUEST_VALIDATION_FAILED)
            SwitchTo(WindowState.EmailState);
    }

    [Inject]
    private void Listen(AccountUserRegisteredSignal registered) => Subscribe(registered, Close);
}
