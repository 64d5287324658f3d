using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>
/// Signs in on the device. The action runs once there is a token; a sign-in that the player cancels calls neither.
/// </summary>
public sealed class LoginToFacebookCommand : Command<Action?, LoginErrorCallback>;

public sealed class FacebookLogoutCommand : Command;

/// <summary>Logs into the market, and into the last world if the flag says so.</summary>
public sealed class PlayWithFacebookCommand : Command<LoginErrorCallback, bool>;

public sealed class ConvertGuestToFacebookCommand : Command<LoginErrorCallback>;

public sealed class RegisterWithFacebookCommand : Command<LoginErrorCallback, Race>;
