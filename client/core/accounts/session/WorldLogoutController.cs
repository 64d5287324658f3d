using Tessary.Api.Records;

namespace Tessary.Client.Core.Accounts.Session;

public sealed class WorldLogoutController(IMarketModelDataProvider markets, PlayerLoggedOutOfWorldSuccessfully.Trigger loggedOut)
    : LogoutController(Call)
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilegame/logout", "On World Logout", "Received wrong statuscode on World Logout: {0}",
        "LoginService - World Logout", "World Logout responded unexpectedly: {0}");

    public void SendRequest()
    {
        if (markets.GetCurrentWorld() is { } world)
            LogOut(new MobileGameLogoutRequestVO { sid = world.GameSessionId }, world.World, loggedOut.Fire);
    }
}
