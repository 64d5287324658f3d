using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Phones.Apple;

/// <summary>Logs into the market, and into the last world if the flag says so.</summary>
public sealed class PlayWithAppleCommand : Command<bool>;

public sealed class RegisterWithAppleCommand : Command<Race>;
