using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>
/// Signs the player in with Facebook on this device. The action runs after a success, the error callback after a failure, and
/// neither if the player cancels.
/// </summary>
public sealed class LoginToFacebookCommand : Command<Action?, LoginErrorCallback>;

public sealed class FacebookLogoutCommand : Command;

/// <summary>Logs the player in with Facebook. If the second argument is true, also enters the last world.</summary>
public sealed class PlayWithFacebookCommand : Command<LoginErrorCallback, bool>;

public sealed class ConvertGuestToFacebookCommand : Command<LoginErrorCallback>;

public sealed class RegisterWithFacebookCommand : Command<LoginErrorCallback, Race>;
