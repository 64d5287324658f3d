/*
 * Checks a password by three independent rules, each returning ValidationResult.OK or a translated
 * message. No rule calls another, so a caller that wants them all must run each one.
 */
namespace Tessary.Client.Core.Accounts.Validation;

public sealed class PasswordEqualsUsernameValidator(string? username) : IPasswordValidator
{
    /// <summary>
    /// An empty password passes here and is left to the length rule. A null username equals no
    /// password, so it passes too.
    /// </summary>
    public ValidationResult ValidatePassword(string password) =>
        password != "" && password.Equals(username, StringComparison.CurrentCultureIgnoreCase)
            ? new(this._("The password cannot be the same as your name."))
            : ValidationResult.OK;
}

public sealed class PasswordLengthValidator : IPasswordValidator
{
    public const int PASSWORD_MIN_LENGTH = 6;

    /// <summary>
    /// Length counts UTF-16 units: 5 fail, 6 pass.
    /// </summary>
    public ValidationResult ValidatePassword(string password) => password.Length < PASSWORD_MIN_LENGTH
        ? new(this._("The password must have at least %s characters.", $"{PASSWORD_MIN_LENGTH}"))
        : ValidationResult.OK;
}

public sealed class PasswordNameIsPasswordValidator : IPasswordValidator
{
    /// <summary>
    /// Compares with the translated word, so the refused password changes with the language.
    /// </summary>
    public ValidationResult ValidatePassword(string password) =>
        password.Equals(this._("Password"), StringComparison.InvariantCultureIgnoreCase)
            ? new(this._("Your password cannot be called %s", this._("Password")))
            : ValidationResult.OK;
}
