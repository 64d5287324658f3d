namespace Tessary.Client.Core.Accounts.AbTests;

/// <summary>The test, and the identifier of the installation that has just joined it.</summary>
public sealed class PreLoginABTestAssignedSignal : Signal<PreLoginABTestAssignedSignal, IPreLoginABTestID, string>;
