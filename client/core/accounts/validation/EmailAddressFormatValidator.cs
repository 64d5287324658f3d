using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Accounts.Validation;

public interface IEmailValidator
{
    ValidationResult ValidateEmail(string email);
}

public sealed partial class EmailAddressFormatValidator : IEmailValidator
{
    // No two parts can match the same letters, so a long mistyped address fails as quickly as a short one.
    [GeneratedRegex(
        """
        ^( ".+(?<!\\)" | [0-9a-z] ( \.(?!\.) | [-!\#$%&'*+/=?^`{}|~\w] )* (?<=[0-9a-z]) )
        @( \[ ([0-9]{1,3}\.){3} [0-9]{1,3} \] | ([0-9a-z][-\w]*\.)+ [0-9a-z][-0-9a-z]{0,22}[0-9a-z] )\z
        """,
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant | RegexOptions.IgnorePatternWhitespace
            | RegexOptions.ExplicitCapture)]
    private static partial Regex EmailRegex { get; }

    public ValidationResult ValidateEmail(string email) =>
        EmailRegex.IsMatch(email) ? ValidationResult.OK : new(this._("Please enter a valid email address."));
}
