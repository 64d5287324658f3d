/*
 * Refuses a username if any of eight listed characters occurs in it; an empty name passes.
 */
namespace Tessary.Client.Core.Accounts.Validation;

public sealed class UsernameInvalidCharacterValidator : IUsernameValidator
{
    public ValidationResult ValidateUserName(string username) =>
        username.AsSpan().ContainsAny("§$%&/()=") ? new(this._("This name contains invalid characters.")) : ValidationResult.OK;
}
