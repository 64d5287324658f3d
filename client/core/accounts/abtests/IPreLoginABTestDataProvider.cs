namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginABTestDataProvider
{
    /// <summary>Whether the installation has joined the test and is in its test group.</summary>
    bool IsInAbTest(IPreLoginABTestID test);

    /// <summary>"test" or "control", joined or not.</summary>
    string GetABTestGroup(IPreLoginABTestID test);

    bool IsValidRegistrationAttempt(IPreLoginABTestID test, string identifier);
}
