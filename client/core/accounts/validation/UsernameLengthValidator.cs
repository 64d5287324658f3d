/*
 * Checks that a username's length lies within two inclusive bounds, which are normalised once at
 * construction.
 */
namespace Tessary.Client.Core.Accounts.Validation;

public sealed class UsernameLengthValidator(int minimum, int maximum) : IUsernameValidator
{
    /// <summary>
    /// Negative bounds lose their sign, and the maximum cannot fall below the minimum: (-3, 2)
    /// gives 3 and 3.
    /// </summary>
    private readonly int characterMinimum = Math.Abs(minimum), characterMaximum = Math.Max(Math.Abs(minimum), Math.Abs(maximum));

    public ValidationResult ValidateUserName(string username)
    {
        // The empty name is refused even if the minimum is 0.
        if (username == "" || username.Length < characterMinimum)
            return new(this._("MOBILE_132|Your name must be at least %s characters long.", $"{characterMinimum}"));
        return username.Length > characterMaximum
            ? new(this._("MOBILE_132|Your name can maximum %s characters long.", $"{characterMaximum}"))
            : ValidationResult.OK;
    }
}
