/*
 * Refuses a username that Trim would change, so outer tabs and line breaks count as well.
 */
namespace Tessary.Client.Core.Accounts.Validation;

public sealed class UsernameSpacesValidator : IUsernameValidator
{
    public ValidationResult ValidateUserName(string username) =>
        username != username.Trim() ? new(this._("Your name can not start or end with a blank space.")) : ValidationResult.OK;
}
