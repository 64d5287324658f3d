namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginRegistrationDataManipulator
{
    /// <summary>Joins the test and fires a signal. Does nothing if the installation has joined the test before.</summary>
    void SaveRegisteredTest(IPreLoginABTestID test, string identifier);
}

public sealed class PreLoginRegistrationDataManipulator(
    IPreLoginABTestDataProvider tests,
    IPreLoginABTestModelGetter getter,
    IPreLoginABTestModelSetter setter,
    PreLoginABTestAssignedSignal.Trigger assigned) : IPreLoginRegistrationDataManipulator
{
    public void SaveRegisteredTest(IPreLoginABTestID test, string identifier)
    {
        if (!tests.IsValidRegistrationAttempt(test, identifier))
            return;
        setter.UpdateListInPlayerPrefs(identifier, [.. getter.GetSavedAbTestsOfPlayer(identifier), test.TestIdentifier]);
        assigned.Fire(test, identifier);
    }
}
