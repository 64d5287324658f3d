using Tessary.Api.Records;

namespace Tessary.Client.Core.Accounts.Session;

public sealed class MasterLogoutController(
    IMarketModelDataProvider markets, PlayerLoggedOutOfMarketSuccessfully.Trigger loggedOut)
    : LogoutController(Call)
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/logout", "On Master Logout", "Received wrong statuscode on Master Logout: {0}",
        "LoginService - MasterLogout", "Master Logout responded unexpectedly: {0}");

    /// <summary>Logs out of the current market, even if the player has selected another market since the login.</summary>
    public void SendRequest()
    {
        if (markets.GetCurrentMarket() is { LoginSessionId: var mid, MarketConnectionInfo.Market: var market })
            LogOut(new MobileMasterLogoutRequestVO { mid = mid }, market, loggedOut.Fire);
    }
}
