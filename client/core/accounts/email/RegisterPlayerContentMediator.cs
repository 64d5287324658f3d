using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>Registers a guest by e-mail. <see cref="Guests.GuestRegistrationController"/> then thanks the player.</summary>
public sealed class RegisterPlayerContentMediator : DirectPlayAccountContentMediator
{
    [Inject] private readonly RegisterDirectPlayAccountCommand register = null!;

    private bool isRegistering;

    /// <summary>
    /// Closing the window at the question about the newsletter declines the newsletter, but still registers the account.
    /// </summary>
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
        if (code != SoftGameExceptionCodes.PLAYER_CONVERT_GUEST_VALIDATION_FAILED)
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
