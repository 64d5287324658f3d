using Tessary.Api.Records;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Continues the saved market session. If that fails, logs in with the saved login.</summary>
public sealed class MasterSessionValidationController(OpenGameStateCommand openGameState)
    : MarketConnection<MobileMasterLoginResponseVO, object?>(Call, LoginType.MasterSessionToken)
{
    private const string Name = nameof(MasterSessionValidationController);

    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/re-login", "On MasterSession relogin", "Received wrong statuscode on Master Session validation {0}",
        Name, "Master Session validation responded unexpectedly: {0}");

    private static readonly BaseBackendRequestSettings REQUEST_SETTINGS =
        new(shouldShowRetryPopup: true, shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    public void SendRequest(string masterSessionToken)
    {
        ErrorTracking.Log($"{Name}: Trying master session token login");
        SendHttpRequest(new MobileMasterReLoginRequestVO { mid = masterSessionToken }, null, REQUEST_SETTINGS);
    }

    public override void OnSuccess(MobileMasterLoginResponseVO responseVO, IMarketConnectionInfo server, object? param)
    {
        ErrorTracking.Log($"{Name}: MasterSessionToken is still valid");
        ApplyTrackingChoice(responseVO);
        SetCurrentMarket(responseVO, server);
        AccountSetter.SetAccountId(responseVO.playerId);

        // The saved values are outdated if the answer to a renaming or a registration was lost.
        AccountSetter.SetIsGuest(responseVO.isGuest);
        if (responseVO.username is { Length: > 0 } name && name != Account.GetAccountName())
            AccountSetter.SetAccountName(name);
        EnterLastWorld();
    }

    protected override void OnGaveUp(IError error, object? param)
    {
        var hasExpired = error.ErrorCode == BackendStatusCodes.SESSION_EXPIRED_ERROR_CODE;
        var what = hasExpired ? "Session expired" : "Error validating master session";
        ErrorTracking.Log($"{Name}: {what}: {error.GetLogMessage()} - trying to reauthenticate");
        if (hasExpired)
            AccountSetter.InvalidateMasterSession();
        if (Account.IsAllLoginDataSaved())
            AccountController.Reauthenticate();
        else
            openGameState.Execute(GameStateId.Login);
    }
}
