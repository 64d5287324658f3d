/*
 * Checks a username by five independent rules: forbidden characters, length, repeated spaces,
 * outer spaces and one reserved word. Each validator returns ValidationResult.OK or a result with
 * one translated message, and none calls another, so the caller decides which rules run and in
 * which order. Only the length rule holds state, two bounds fixed at construction.
 */
namespace Tessary.Client.Core.Accounts.Validation;

public sealed class UsernameInvalidCharacterValidator : IUsernameValidator
{
    public ValidationResult ValidateUserName(string username) =>
        username.AsSpan().ContainsAny("§$%&/()=") ? new(this._("This name contains invalid characters.")) : ValidationResult.OK;
}

public sealed class UsernameLengthValidator(int minimum, int maximum) : IUsernameValidator
{
    /// <summary>
    /// Math.Max keeps the range from being empty: (5, -3) becomes 5 to 5.
    /// </summary>
    private readonly int characterMinimum = Math.Abs(minimum), characterMaximum = Math.Max(Math.Abs(minimum), Math.Abs(maximum));

    public ValidationResult ValidateUserName(string username)
    {
        // With a minimum of 0, the length test alone would let the empty name through.
        if (username == "" || username.Length < characterMinimum)
            return new(this._("MOBILE_132|Your name must be at least %s characters long.", $"{characterMinimum}"));
        return username.Length > characterMaximum
            ? new(this._("MOBILE_132|Your name can maximum %s characters long.", $"{characterMaximum}"))
            : ValidationResult.OK;
    }
}

public sealed class UsernameMultipleBlankLinesValidator : IUsernameValidator
{
    /// <summary>
    /// One tab is enough to fail, whereas spaces fail only when two are adjacent.
    /// </summary>
    public ValidationResult ValidateUserName(string username) =>
        username.Contains("  ") || username.Contains('\t')
            ? new(this._("Your name contains multiple spaces."))
            : ValidationResult.OK;
}

public sealed class UsernameSpacesValidator : IUsernameValidator
{
    public ValidationResult ValidateUserName(string username) =>
        username != username.Trim() ? new(this._("Your name can not start or end with a blank space.")) : ValidationResult.OK;
}

public sealed class UsernameStandardNameValidator : IUsernameValidator
{
    /// <summary>
    /// The whole name must match; a longer name that contains the word passes.
    /// </summary>
    public ValidationResult ValidateUserName(string username) =>
        username.Equals(this._("Playername"), StringComparison.InvariantCultureIgnoreCase)
            ? new(this._("This name is not allowed."))
            : ValidationResult.OK;
}
