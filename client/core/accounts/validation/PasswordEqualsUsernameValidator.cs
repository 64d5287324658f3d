namespace Tessary.Client.Core.Accounts.Validation;

public sealed class PasswordEqualsUsernameValidator(string? username) : IPasswordValidator
{
    public ValidationResult ValidatePassword(string password) =>
        password != "" && password.Equals(username, StringComparison.CurrentCultureIgnoreCase)
            ? new(this._("The password cannot be the same as your name."))
            : ValidationResult.OK;
}
