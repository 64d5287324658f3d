namespace Tessary.Client.Core.Accounts.Naming;

/// <summary>Gives a guest the name that can be chosen once.</summary>
public sealed class UpdatePlayerNameCommand : Command<string>;
