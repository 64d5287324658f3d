namespace Tessary.Client.Core.Accounts.AbTests;

/// <summary>Joins every active test, and tells the market of those that are new to this installation.</summary>
public sealed class RegisterPreLoginAbTestCommand : Command;
