/*
 * Provides the two-step window that registering and changing an e-mail address share, and the
 * newsletter part inside it. Each change of an input field stores new validation results, and
 * ShowErrors derives the badges, the error text and the confirm button from them. SwitchTo sets
 * State, shows the matching panel and refreshes the errors. Subclasses decide what a click on the
 * confirm button does in each step, and how to react to the server's soft game exceptions.
 */
using Tessary.Client.Core.Accounts.Validation;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>Asks whether the player wants the newsletter, and links to the privacy policy.</summary>
public sealed class AcceptNewsletterMediator : Component
{
    [Wired] private readonly Toggle newsletterToggle = null!;

    [Inject] private readonly IMarketModelDataProvider markets = null!;

    /// <summary>
    /// Reads the toggle at the moment of the call, so the choice counts as it stands when the
    /// player confirms.
    /// </summary>
    public bool GetIsNewsletterSubscriptionAccepted() => newsletterToggle.IsOn;

    [Callable]
    private void OnPrivacyPolicyClick() => Stage.Get<HostDevice>().OpenAddress(markets.GetSelectedMarket().PrivacyPolicyUri);
}

/// <summary>
/// A window with two steps. The first one asks for an e-mail address and a password, the second one about the newsletter.
/// </summary>
public abstract class DirectPlayAccountContentMediator : AbstractContent
{
    private readonly EmailAddressFormatValidator emailValidator = new();

    [Wired]
    private readonly Node emailStateObject = null!, newsletterStateObject = null!, emailErrorBadge = null!,
        passwordErrorBadge = null!;

    [Wired] private readonly InputField emailInput = null!, passwordInput = null!;
    [Wired] private readonly Text generalInformation = null!, errorTextPassword = null!;
    [Wired] private readonly ButtonComponent confirmButton = null!;
    [Wired] private readonly AcceptNewsletterMediator acceptNewsletterMediator = null!;

    /// <summary>
    /// Filled in SetupUI, because one of the validators needs the player's name.
    /// </summary>
    private IPasswordValidator[] passwordValidators = [];

    // Null until the player has typed something. An untouched field is not valid yet, but shows no error either.
    private List<ValidationResult>? emailResults, passwordResults;

    public enum WindowState
    {
        EmailState,
        NewsletterState,
    }

    /// <summary>The current step. Setting this property does not show the step; <see cref="SwitchTo"/> does.</summary>
    public WindowState State
    {
        get;
        protected set
        {
            field = value;
            // Runs on each assignment, even of the same value. Within SwitchTo, the hook sees the
            // new State while the old panel is still visible.
            OnWindowStateChanged();
        }
    }

    [field: Inject]
    protected IPlayerIdentity Player { get; private set; } = null!;

    protected string Email => emailInput.Text;

    protected string Password => passwordInput.Text;

    /// <summary>
    /// Tells what is on the screen. This can differ from State if a subclass sets State without
    /// calling SwitchTo.
    /// </summary>
    protected bool ShowsNewsletter => newsletterStateObject.ActiveSelf;

    protected bool WantsNewsletter => acceptNewsletterMediator.GetIsNewsletterSubscriptionAccepted();

    protected abstract void OnConfirmClick();

    protected abstract void OnSoftGameException(int code);

    protected abstract string GetEmailWindowTitle();

    protected virtual void OnWindowStateChanged()
    {
    }

    protected override void SetupUI()
    {
        passwordValidators =
        [
            new PasswordEqualsUsernameValidator(Player.Username),
            new PasswordLengthValidator(),
            new PasswordNameIsPasswordValidator(),
        ];
        SwitchTo(WindowState.EmailState);
    }

    protected void SwitchTo(WindowState step)
    {
        // Must come before ShowErrors, which reads State to decide whether the confirm button is
        // active.
        State = step;
        emailStateObject.SetActive(step == WindowState.EmailState);
        newsletterStateObject.SetActive(step == WindowState.NewsletterState);
        confirmButton.Button.Meaning = step;
        ParentMediator?.ShowCloseButton();
        SetWindowTitle(step == WindowState.EmailState ? GetEmailWindowTitle() : this._("GDPR|Subscribe our newsletter now"));
        ShowErrors();
    }

    [Inject]
    private void Initialize(SoftGameExceptionSignal softGameException)
    {
        emailInput.ValueChanged += ValidateEmail;
        // The lambda reads emailResults when editing ends, not when it is attached, so it knows
        // whether anything was typed by then.
        emailInput.EditEnded += email => Complete(email, emailResults, ValidateEmail);
        passwordInput.ValueChanged += ValidatePassword;
        passwordInput.EditEnded += password => Complete(password, passwordResults, ValidatePassword);
        confirmButton.AddOnClickListener(OnConfirmClick);
        Subscribe(softGameException, exception => OnSoftGameException(exception.code));
        // Nothing has been typed yet and State starts as EmailState, so this switches the confirm
        // button off.
        ShowErrors();
    }

    // Validates a field when the player leaves it, unless nothing has been typed there yet.
    private static void Complete(string text, List<ValidationResult>? results, Action<string> validate)
    {
        // If the player types "a" and deletes it again, the results are no longer null, so the
        // empty text is validated. Leaving an untouched field changes nothing.
        if (text != "" || results is not null)
            validate(text);
    }

    private void ValidateEmail(string email)
    {
        emailResults = [emailValidator.ValidateEmail(email)];
        ShowErrors();
    }

    private void ValidatePassword(string password)
    {
        passwordResults = AccountCreationHelper.ValidatePassword(password, passwordValidators);
        ShowErrors();
    }

    private void ShowErrors()
    {
        // Joins the errors of both fields, because they share one text. It takes the place of the
        // general information while there are errors.
        var errors = AccountCreationHelper.ListErrors([.. emailResults ?? [], .. passwordResults ?? []]);
        emailErrorBadge.SetActive(!AccountCreationHelper.AreResultsValid(emailResults ?? []));
        passwordErrorBadge.SetActive(!AccountCreationHelper.AreResultsValid(passwordResults ?? []));
        errorTextPassword.Text = errors;
        errorTextPassword.Node.SetActive(errors != "");
        generalInformation.Node.SetActive(errors == "");
        // Both fields must have been validated. With a valid address and an untouched password,
        // passwordResults is null and the button stays off. The newsletter step needs no input, so
        // there the button is active.
        confirmButton.SetButtonActive(
            State == WindowState.NewsletterState || (emailResults is not null && passwordResults is not null && errors == ""));
    }
}
