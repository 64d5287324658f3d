/*
 * Refuses the translation of "Playername" as a username, ignoring case, so the refused name
 * depends on the language.
 */
namespace Tessary.Client.Core.Accounts.Validation;

public sealed class UsernameStandardNameValidator : IUsernameValidator
{
    public ValidationResult ValidateUserName(string username) =>
        username.Equals(this._("Playername"), StringComparison.InvariantCultureIgnoreCase)
            ? new(this._("This name is not allowed."))
            : ValidationResult.OK;
}
