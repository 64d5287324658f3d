namespace Tessary.Client.Core.Phones.Social;

/// <summary>Who hears the outcome, and whether the provider may show its own screen at once.</summary>
public sealed class SingleSignOnLoginCommand : Command<ISsoProviderController, bool>;

public sealed class SingleSignOnLogoutCommand : Command;
