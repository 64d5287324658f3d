using Tessary.Client.Core.Frame.Tracking.Funnel;

namespace Tessary.Client.Core.Accounts.AbTests;

/// <summary>An installation has joined a test. The arguments are the test and the installation's id.</summary>
public sealed class PreLoginABTestAssignedSignal : Signal<PreLoginABTestAssignedSignal, IPreLoginABTestID, string>;

/// <summary>
/// Joins all active tests, and tells the login server which of them this installation has joined for the first time.
/// </summary>
public sealed class RegisterPreLoginAbTestCommand : Command;

public sealed class PreLoginABTestRegisterController(
    IPreLoginABTestDataProvider tests,
    IPreLoginRegistrationDataManipulator registrations,
    PreLoginABTestAssignedSignal assigned,
    TrackAbSplitCommand trackAbSplit) : QuorController
{
    private static readonly IPreLoginABTestID[] ActiveTests = [];

    public void RegisterAllTests()
    {
        if (ActiveTests.Length == 0)
            ErrorTracking.Log("No ab tests to register!");
        foreach (var test in ActiveTests)
            registrations.SaveRegisteredTest(test, PreLoginABTestDataProvider.Identifier);
    }

    protected override void SubscribeToBus() => Subscribe(assigned, OnAssigned);

    private void OnAssigned(IPreLoginABTestID test, string identifier)
    {
        var group = tests.GetABTestGroup(test);
        trackAbSplit.Execute(test.TestIdentifier, group);
        Log.Info($"[ABTest] Registering for ABtest {test.TestIdentifier} as {group}");
        Log.Info($"[ABTest] Used identifier is {identifier}");
    }
}
