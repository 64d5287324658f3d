/*
 * Sends the new address and password to the server, and moves on to the newsletter step once the
 * server has accepted them. The answer comes back through AccountEmailChangedSignal or as a soft
 * game exception, not from the command itself. Success first sets only State; the end of the
 * animation then shows the step through SwitchTo. A refusal resets the animation and leaves the
 * player in the e-mail step.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>
/// The window in which the player changes the account's e-mail address. Afterwards, it asks whether the player wants the
/// newsletter.
/// </summary>
public sealed class ChangeEmailContentMediator : DirectPlayAccountContentMediator
{
    private const string Started = "SendMessageStarted", Received = "SendMessageReceived", Reset = "Reset";

    [Wired] private readonly ButtonComponent resendChangeEmailButton = null!;
    [Wired] private readonly Animator sendEmailAnimator = null!;

    private SettingsServiceChangeEmailCommand changeEmail = null!;
    private SetPlayerProfileEmailOptInCommand setEmailOptIn = null!;
    private OpenDialogCommand openDialog = null!;
    private TellPlayerCommand tellPlayer = null!;

    /// <summary>
    /// Does nothing unless OnEmailChanged has set State before, so an animation that ends without
    /// an accepted address keeps the e-mail form open.
    /// </summary>
    [Callable]
    public void OnSendAnimationFinished()
    {
        if (State == WindowState.NewsletterState)
            SwitchTo(WindowState.NewsletterState);
    }

    protected override string GetEmailWindowTitle() => this._("Change E-Mail:");

    protected override void OnWindowStateChanged() =>
        resendChangeEmailButton.Node.SetActive(State != WindowState.NewsletterState);

    protected override void OnConfirmClick()
    {
        // The second branch asks for the visible panel instead of State. Between the server's
        // answer and the end of the animation, State is already NewsletterState while the panel is
        // still hidden, and a click then does nothing.
        if (State == WindowState.EmailState)
        {
            changeEmail.Execute(Email, Password);
            sendEmailAnimator.SetTrigger(Started);
        }
        else if (ShowsNewsletter)
        {
            setEmailOptIn.Execute(WantsNewsletter);
            tellPlayer.Execute(this._("Thank you for changing your e-mail, %s.", Player.Username));
            Close();
        }
    }

    protected override void OnSoftGameException(int code)
    {
        if (code is SoftGameExceptionCodes.PLAYER_CHANGE_EMAIL_FAILED or SoftGameExceptionCodes.PLAYER_EMAIL_RECENTLY_CHANGED)
            ResetAnimation();
        else if (code == SoftGameExceptionCodes.PLAYER_RESEND_CHANGE_EMAIL_REQUEST_FAILED)
            OnResent(wasSent: false);
    }

    [Inject]
    private void Initialize(
        SettingsServiceChangeEmailCommand change,
        SettingsServiceResendConfirmationMailCommand resend,
        SetPlayerProfileEmailOptInCommand setOptIn,
        OpenDialogCommand open,
        TellPlayerCommand tell,
        AccountEmailChangedSignal emailChanged,
        AccountResendConfirmationEmailSignal resent)
    {
        changeEmail = change;
        setEmailOptIn = setOptIn;
        openDialog = open;
        tellPlayer = tell;
        // The button is switched off after a click, so that the request is not sent repeatedly. In
        // this class only a failed resend switches it on again, in OnResent.
        resendChangeEmailButton.OverwriteOnClickListener(() =>
        {
            resend.Execute();
            sendEmailAnimator.SetTrigger(Started);
            resendChangeEmailButton.DeactivateButton();
        });
        Subscribe(emailChanged, OnEmailChanged);
        Subscribe(resent, OnResent);
    }

    private void OnEmailChanged(EmailChangeResponseVO answer)
    {
        if (answer.successful)
        {
            sendEmailAnimator.SetTrigger(Received);
            // Does not call SwitchTo, so the e-mail form stays visible while the animation plays.
            // The setter still hides the resend button at once.
            State = WindowState.NewsletterState;
            return;
        }

        // Errors about the address come first, and only the first of them is shown. If that list
        // is null or empty, the password's error is used, and without one the message is empty.
        var message = answer.newEmailError?.FirstOrDefault() ?? answer.passwordError ?? "";
        openDialog.Execute(DialogConstants.GenericErrorPopup, new EmailErrorPopupConfiguration(message));
        ResetAnimation();
    }

    private void OnResent(bool wasSent)
    {
        if (wasSent)
        {
            sendEmailAnimator.SetTrigger(Received);
            return;
        }

        ResetAnimation();
        resendChangeEmailButton.ActivateButton();
    }

    private void ResetAnimation()
    {
        // Clears the other two triggers first, so that neither is still set together with Reset.
        sendEmailAnimator.ResetTrigger(Started);
        sendEmailAnimator.ResetTrigger(Received);
        sendEmailAnimator.SetTrigger(Reset);
    }
}
