namespace Tessary.Client.Core.Accounts.Validation;

public static class AccountCreationHelper
{
    public static bool AreResultsValid(IEnumerable<ValidationResult> results) => !results.Any(result => result.HasError);

    public static List<ValidationResult> ValidatePassword(string password, IEnumerable<IPasswordValidator> validators) =>
        [.. validators.Select(validator => validator.ValidatePassword(password))];

    /// <summary>Returns the error messages, one per line.</summary>
    public static string ListErrors(IEnumerable<ValidationResult> results) =>
        string.Join('\n', results.Where(result => result.HasError).Select(result => result.ErrorMessage)).TrimEnd();
}
