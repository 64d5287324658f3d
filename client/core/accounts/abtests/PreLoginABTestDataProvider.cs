namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginABTestDataProvider
{
    /// <summary>Whether the installation has joined the test and is in its test group.</summary>
    bool IsInAbTest(IPreLoginABTestID test);

    /// <summary>"test" or "control". The group is known even if the installation has not joined the test.</summary>
    string GetABTestGroup(IPreLoginABTestID test);

    bool IsValidRegistrationAttempt(IPreLoginABTestID test, string identifier);
}

public sealed class PreLoginABTestDataProvider(IPreLoginABTestModelGetter model, IRandomHashService hashes)
    : IPreLoginABTestDataProvider
{
    public const string TEST_GROUP = "test", CONTROL_GROUP = "control";

    /// <summary>The installation's id. Until it is loaded, each call returns a new random id.</summary>
    internal static string Identifier => InstallIdHelper.InstallId ?? InstallIdHelper.CreateInstallId();

    public bool IsInAbTest(IPreLoginABTestID test) =>
        !IsValidRegistrationAttempt(test, Identifier) && GetABTestGroup(test) == TEST_GROUP;

    public string GetABTestGroup(IPreLoginABTestID test) =>
        int.IsEvenInteger(hashes.GenerateHashCode(Identifier + test.TestIdentifier)) ? TEST_GROUP : CONTROL_GROUP;

    public bool IsValidRegistrationAttempt(IPreLoginABTestID test, string identifier) =>
        !model.GetSavedAbTestsOfPlayer(identifier).Contains(test.TestIdentifier);
}
