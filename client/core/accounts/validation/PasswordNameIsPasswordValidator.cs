namespace Tessary.Client.Core.Accounts.Validation;

public sealed class PasswordNameIsPasswordValidator : IPasswordValidator
{
    public ValidationResult ValidatePassword(string password) =>
        password.Equals(this._("Password"), StringComparison.InvariantCultureIgnoreCase)
            ? new(this._("Your password cannot be called %s", this._("Password")))
            : ValidationResult.OK;
}
