namespace Tessary.Client.Core.Accounts.Validation;

public interface IPasswordValidator
{
    ValidationResult ValidatePassword(string password);
}
