using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Phones.Apple;

/// <summary>Logs into the market with an Apple account and, if the flag is set, also into the last world.</summary>
public sealed class PlayWithAppleCommand : Command<bool>;

public sealed class RegisterWithAppleCommand : Command<Race>;
