namespace Tessary.Client.Core.Accounts.Validation;

public interface IUsernameValidator
{
    ValidationResult ValidateUserName(string username);
}
