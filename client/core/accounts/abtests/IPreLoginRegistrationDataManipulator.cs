namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginRegistrationDataManipulator
{
    /// <summary>Joins the test and announces it, the first time only.</summary>
    void SaveRegisteredTest(IPreLoginABTestID test, string identifier);
}
