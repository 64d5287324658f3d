using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Logs in as an administrator. The player's saved name, password and id stay the same.</summary>
public sealed class MasterAdminTokenLoginController()
    : MarketConnection<MobileMasterLoginResponseVO, object?>(Call, LoginType.Admin)
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/token-login", "On Admin Master Login", "Received wrong statuscode on Master Login: {0}",
        "LoginService - AdminMasterLogin", "Master Login responded unexpectedly: {0}");

    public void SendRequest(string token, string worldId)
    {
        ErrorTracking.Log("Logging in player admin token");
        SendHttpRequest(new MobileMasterTokenLoginRequestVO { token = token, worldId = worldId }, null);
    }

    public override void OnSuccess(MobileMasterLoginResponseVO responseVO, IMarketConnectionInfo server, object? param)
    {
        ApplyTrackingChoice(responseVO);
        SetCurrentMarket(responseVO, server);
        EnterLastWorld();
    }
}
