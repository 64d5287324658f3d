namespace Tessary.Client.Core.Accounts.Validation;

public interface IEmailValidator
{
    ValidationResult ValidateEmail(string email);
}
