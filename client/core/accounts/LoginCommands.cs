using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Accounts;

public sealed class SelectedMarketCommand : Command<Market>;

/// <summary>Logs the player out of the world, and in again with the saved login.</summary>
public sealed class RelogCommand : Command;

/// <summary>Logs out and opens the login screen. A guest's login is deleted, so the guest's city is lost.</summary>
public sealed class ManualLogoutCommand : Command;

/// <summary>Logs in as an administrator, with a token and the id of a world.</summary>
public sealed class DoAdminTokenLoginCommand : Command<string, string>;

/// <summary>
/// Logs into the market, with a name and a password. The third argument says whether to enter the last world afterwards.
/// </summary>
public sealed class DoMasterLoginCommand : Command<string, string, bool>;

public sealed class DoMasterLogoutCommand : Command;

/// <summary>Continues the last session on the login server. The argument is the saved session token.</summary>
public sealed class ContinueSessionCommand : Command<string>;

public sealed class DoWorldLoginCommand : Command<World?>;

public sealed class DoWorldLogoutCommand : Command;

/// <summary>
/// Registers a guest who plays the given race, and enters the world that the login server assigns to the guest.
/// </summary>
public sealed class DoPlayNowCommand : Command<Race>;

/// <summary>
/// Asks a market's login server whether it accepts this version of the client. Does nothing while the server's answer to an
/// earlier request is still awaited.
/// </summary>
public sealed class CheckVersionCommand : Command<Market, IBackendRequestSettings?>
{
    public void Execute(Market market) => Execute(market, null);
}

public sealed class GuestFinishRegistrationCommand : Command;

/// <summary>Starts the registration of a guest. The argument says whether to log out once the guest has registered.</summary>
public sealed class GuestStartFBRegistrationCommand : Command<bool>;

public sealed class GuestResetRegistrationCommand : Command;

/// <inheritdoc cref="GuestStartFBRegistrationCommand"/>
public sealed class GuestStartEmailRegistrationCommand : Command<bool>;
