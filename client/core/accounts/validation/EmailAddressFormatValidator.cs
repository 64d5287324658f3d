using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Accounts.Validation;

public interface IEmailValidator
{
    ValidationResult ValidateEmail(string email);
}

public sealed partial class EmailAddressFormatValidator : IEmailValidator
{
    // The pattern avoids catastrophic backtracking, so that a long invalid address cannot freeze the game.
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
