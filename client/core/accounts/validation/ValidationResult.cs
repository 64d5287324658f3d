namespace Tessary.Client.Core.Accounts.Validation;

/// <summary>The result of checking an input against one rule.</summary>
/// <param name="ErrorMessage">The translated error message, or null if the input is valid.</param>
public sealed record ValidationResult(string? ErrorMessage)
{
    public static readonly ValidationResult OK = new(ErrorMessage: null);

    public bool HasError => ErrorMessage is not null;
}
