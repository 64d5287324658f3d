using Tessary.Api.Records;

namespace Tessary.Client.Core.Accounts.Session;

public sealed class MasterLogoutController(
    IMarketModelDataProvider markets, PlayerLoggedOutOfMarketSuccessfully.Trigger loggedOut)
    : LogoutController(Call)
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/logout", "On Master Logout", "Received wrong statuscode on Master Logout: {0}",
        "LoginService - MasterLogout", "Master Logout responded unexpectedly: {0}");

    /// <summary>Goes to the market that issued the session, whichever is selected by now.</summary>
    public void SendRequest()
    {
        if (markets.GetCurrentMarket() is { LoginSessionId: var mid, MarketConnectionInfo.Market: var market })
            LogOut(new MobileMasterLogoutRequestVO { mid = mid }, market, loggedOut.Fire);
    }
}
