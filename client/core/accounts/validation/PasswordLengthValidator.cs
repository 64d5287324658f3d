namespace Tessary.Client.Core.Accounts.Validation;

public sealed class PasswordLengthValidator : IPasswordValidator
{
    public const int PASSWORD_MIN_LENGTH = 6;

    public ValidationResult ValidatePassword(string password) => password.Length < PASSWORD_MIN_LENGTH
        ? new(this._("The password must have at least %s characters.", $"{PASSWORD_MIN_LENGTH}"))
        : ValidationResult.OK;
}
