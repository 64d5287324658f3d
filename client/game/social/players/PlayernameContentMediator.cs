/*
 * Runs the window in which a guest picks a name. Each edit goes through OnInput, which removes
 * characters that are not allowed, updates the count of characters left and shows the validators'
 * errors. The confirm button passes the text to UpdatePlayerNameCommand, and the window closes
 * only when GuestRenameSucceededSignal arrives.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Validation;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Social.Players;

public static class PlayernameConstants
{
    /// <summary>
    /// Both limits feed the length validator; the maximum also caps the input field and is the
    /// start of the countdown of characters left.
    /// </summary>
    public const int CHARACTER_MINIMUM = 4, CHARACTER_MAXIMUM = 24;
}

/// <summary>
/// Lets a guest choose a name. The errors shown are only advice: the player can send the name anyway, and the server decides.
/// </summary>
public sealed class PlayernameContentMediator : BaseContent
{
    private static readonly IUsernameValidator[] UsernameValidators =
    [
        new UsernameLengthValidator(PlayernameConstants.CHARACTER_MINIMUM, PlayernameConstants.CHARACTER_MAXIMUM),
        new UsernameInvalidCharacterValidator(),
        new UsernameStandardNameValidator(),
        new UsernameSpacesValidator(),
    ];

    [Wired] private readonly Node errorBadge = null!, errorMessageBox = null!, tipsMessageBox = null!;
    [Wired] private readonly InputField playerNameInput = null!;
    [Wired] private readonly Text errorDisplay = null!, charsLeftText = null!;
    [Wired] private readonly ButtonComponent confirmButton = null!;

    [Inject]
    private void Initialize(
        IAccountModelDataProvider account,
        IDialogModelDataProvider dialogs,
        UpdatePlayerNameCommand updatePlayerName,
        OpenDialogCommand openDialog,
        TellPlayerCommand tellPlayer,
        GuestRenameSucceededSignal renamed)
    {
        playerNameInput.CharacterLimit = PlayernameConstants.CHARACTER_MAXIMUM;
        playerNameInput.ValueChanged += OnInput;
        playerNameInput.EditEnded += OnInput;
        // Sets the counter to 24 for the empty field. This also validates the empty name, so the
        // ShowErrors call must come afterwards to let the window open with tips instead of errors.
        OnInput("");
        ShowErrors("");
        confirmButton.AddOnClickListener(() => updatePlayerName.Execute(playerNameInput.Text));
        Subscribe(renamed, () =>
        {
            // With the settings or the logout confirmation open, the player goes on to create a
            // password. Otherwise a message thanks the player by the new name, which
            // PlayerNameController stores before it fires the signal.
            if (dialogs.HasOpenDialog(DialogConstants.SettingsWindow)
                || dialogs.HasOpenDialog(DialogConstants.LogoutConfirmationPopup))
            {
                openDialog.Execute(DialogConstants.CreatePassword);
            }
            else
            {
                tellPlayer.Execute(this._(
                    "MOBILE_132|Thank you! From now on, your neighbours shall know you by the name %s!",
                    account.GetAccountName()));
            }

            Close();
        });
    }

    /// <summary>
    /// Tests single UTF-16 units, so a character made of a surrogate pair, such as an emoji, is
    /// dropped.
    /// </summary>
    private static bool IsAllowed(char letter) =>
        char.IsLetterOrDigit(letter) || char.IsWhiteSpace(letter) || "*-.?".Contains(letter);

    private void OnInput(string typed)
    {
        var name = string.Concat(typed.Where(IsAllowed));
        if (name != typed)
        {
            // Counts the allowed characters before the caret, so that it stays at the same place
            // in the text. For "ab#c" with the caret at 3, the name becomes "abc" and the caret 2,
            // still before the "c". It must be read before the text is replaced.
            var caret = typed[..playerNameInput.CaretPosition].Count(IsAllowed);
            // Does not raise ValueChanged, which would call OnInput again.
            playerNameInput.SetWithoutNotify(name);
            playerNameInput.CaretPosition = caret;
        }

        charsLeftText.Text = this._("MOBILE_132|%s chars left", $"{PlayernameConstants.CHARACTER_MAXIMUM - name.Length}");
        ShowErrors(AccountCreationHelper.ListErrors(UsernameValidators.Select(validator => validator.ValidateUserName(name))));
    }

    /// <summary>
    /// An empty text means no errors; the tips and the error box are never shown together.
    /// </summary>
    private void ShowErrors(string errors)
    {
        errorDisplay.Text = errors;
        errorBadge.SetActive(errors != "");
        errorMessageBox.SetActive(errors != "");
        tipsMessageBox.SetActive(errors == "");
    }
}
