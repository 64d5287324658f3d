/*
 * Refuses a username with two adjacent spaces or even one tab; single spaces between words pass.
 */
namespace Tessary.Client.Core.Accounts.Validation;

public sealed class UsernameMultipleBlankLinesValidator : IUsernameValidator
{
    public ValidationResult ValidateUserName(string username) =>
        username.Contains("  ") || username.Contains('\t')
            ? new(this._("Your name contains multiple spaces."))
            : ValidationResult.OK;
}
