namespace Tessary.Client.Core.Phones.Social;

/// <summary>
/// Signs the player in with the controller's provider, and tells the controller the result. If the second argument is
/// false, the provider's own screen is shown only if necessary.
/// </summary>
public sealed class SingleSignOnLoginCommand : Command<ISsoProviderController, bool>;

public sealed class SingleSignOnLogoutCommand : Command;
