namespace Tessary.Client.Core.Accounts.Validation;

/// <summary>What one rule says of an input.</summary>
/// <param name="ErrorMessage">Translated; null if the input is fine.</param>
public sealed record ValidationResult(string? ErrorMessage)
{
    public static readonly ValidationResult OK = new(ErrorMessage: null);

    public bool HasError => ErrorMessage is not null;
}
