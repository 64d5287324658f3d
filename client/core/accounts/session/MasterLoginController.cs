using Tessary.Api.Records;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>The name and password of a login. They are saved after the login server has accepted them.</summary>
public sealed class MasterLoginParam(string username, string password, bool continuePlaying)
{
    public string Username => username;

    public string Password => password;

    public bool ContinuePlaying => continuePlaying;
}

/// <summary>Logs in with a name and a password.</summary>
public sealed class MasterLoginController()
    : MarketConnection<MobileMasterLoginResponseVO, MasterLoginParam>(Call, LoginType.UsernamePassword)
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/login", "On Master Login", "Received wrong statuscode on Master Login: {0}",
        "LoginService - MasterLogin", "Master Login responded unexpectedly: {0}");

    public void SendRequest(string name, string password, bool continuePlaying)
    {
        ErrorTracking.Log("Logs into master");
        // The name is not logged, because it may be an e-mail address, or a password that was typed into the wrong field.
        ErrorTracking.Log($"Sending Master Login on Market {Markets.GetSelectedMarket().Id}");
        SendHttpRequest(
            new MobileMasterLoginRequestVO { username = name, password = password },
            new MasterLoginParam(name, password, continuePlaying));
    }

    public override void OnSuccess(MobileMasterLoginResponseVO responseVO, IMarketConnectionInfo server, MasterLoginParam param)
    {
        if (!IsSavedAccount(param))
            AccountSetter.SetIsGuest(responseVO.isGuest);
        ApplyTrackingChoice(responseVO);
        SetCurrentMarket(responseVO, server);
        AccountSetter.SetPassword(param.Password);
        AccountSetter.SetAccountName(param.Username);
        AccountSetter.SetAccountId(responseVO.playerId);
        // A guest is never shown the list of worlds.
        if (param.ContinuePlaying || Account.IsGuest())
            EnterLastWorld();
    }

    private bool IsSavedAccount(MasterLoginParam login) =>
        string.Equals(login.Username, Account.GetAccountName(), StringComparison.OrdinalIgnoreCase)
        && Account.GetSessionMarket() == Markets.GetSelectedMarket().Id;
}
