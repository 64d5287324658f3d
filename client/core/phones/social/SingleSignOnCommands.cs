namespace Tessary.Client.Core.Phones.Social;

/// <summary>
/// Signs the player in with the controller's provider, and tells the controller the result. If the flag is set, the provider may
/// immediately show its own screen.
/// </summary>
public sealed class SingleSignOnLoginCommand : Command<ISsoProviderController, bool>;

public sealed class SingleSignOnLogoutCommand : Command;
