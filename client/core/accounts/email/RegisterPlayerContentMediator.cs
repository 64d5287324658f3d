using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>Registers the guest. The thank-you is <see cref="GuestRegistrationController"/>'s.</summary>
public sealed class RegisterPlayerContentMediator : DirectPlayAccountContentMediator
{
    [Inject] private readonly RegisterDirectPlayAccountCommand register = null!;

    private bool isRegistering;

    /// <summary>Who leaves the question about the newsletter says no to that, not to the account.</summary>
    public override void Leave()
    {
        if (State == WindowState.NewsletterState && !isRegistering)
            Register(wantsNewsletter: false);
        else
            base.Leave();
    }

    protected override string GetEmailWindowTitle() => this._("MOBILE_133|Take your time to sign up:");

    protected override void OnConfirmClick()
    {
        if (State == WindowState.EmailState)
            SwitchTo(WindowState.NewsletterState);
        else
            Register(WantsNewsletter);
    }

    protected override void OnSoftGameException(int code)
    {
        // The server refuses the address by the first code, and the password by the second.
        if (code is not (SoftGameExceptionCodes.PLAYER_CONVERT_GUEST_VALIDATION_FAILED
            or SoftGameExceptionCodes.PLAYER_CHANGE_EMAIL_FAILED))
            return;
        isRegistering = false;
        SwitchTo(WindowState.EmailState);
    }

    [Inject]
    private void Listen(AccountUserRegisteredSignal registered) => Subscribe(registered, Close);

    private void Register(bool wantsNewsletter)
    {
        isRegistering = true;
        register.Execute(Email, Password, wantsNewsletter);
    }
}
