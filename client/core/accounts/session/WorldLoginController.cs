using Tessary.Api.Records;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Frame.LoadingScreen;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Logs into a world. From then on, the game's requests are sent to this world.</summary>
public sealed class WorldLoginController(
    IBackendConnectionInitializer connection,
    ICommunicationDuplicationChecker duplicationChecker,
    LoadingBackgroundUpdatedSignal.Trigger loadingBackgroundUpdated)
    : LoginStepController<MobileGameLoginResponseVO, World, object?>(Call)
{
    private const string GAME_API_ENDPOINT = "/game/json";

    private static readonly PreLoginCall Call = new(
        "/mobile/mobilegame/login", "On World Selection", "Received wrong statuscode on World Selection: {0}",
        "LoginService - PlayWorld", "WorldSelection responded unexpectedly: {0}");

    public void SendRequest(World? world)
    {
        duplicationChecker.Clear();
        if (Markets.GetCurrentMarket() is not { } market)
        {
            Refuse("The current selected market is null");
        }
        else if (string.IsNullOrEmpty(market.LoginSessionId))
        {
            Refuse($"The login session id is null or empty. Market: {market.MarketConnectionInfo.Market.Name}");
        }
        else if (world is null)
        {
            Refuse("The selected world is null");
        }
        else
        {
            ErrorTracking.Log($"Sending World Login: {world.Id}");
            SendHttpRequest(new MobileGameLoginRequestVO { worldId = world.Id, mid = market.LoginSessionId }, world, null);
        }
    }

    public override void OnSuccess(MobileGameLoginResponseVO responseVO, World server, object? param)
    {
        if (string.IsNullOrEmpty(responseVO.csrfToken) || string.IsNullOrEmpty(responseVO.sid))
        {
            RecordResponseProblem("csrfToken or gameSessionId is null");
            AccountController.WorldLogout(switchToLoginScreen: true);
            return;
        }

        connection.Initialize(server.Url + GAME_API_ENDPOINT, responseVO.csrfToken, responseVO.sid, server.Locale);
        MarketSetters.SetCurrentWorld(server, !responseVO.raceSelected, responseVO.sid, responseVO.csrfToken);
        AccountSetter.SetLastSelectedWorld(server.Id);
        AccountSetter.SetManualLogout(false);
        PlayerPrefsHelper.SetString(LoadingScreenMediator.PLAYERPREFS_CURRENTEVENT_KEY, responseVO.currentEventSubType ?? "");
        loadingBackgroundUpdated.Fire();
    }

    private void Refuse(string problem)
    {
        ErrorTracking.RecordException(GetType().FullName!, problem);
        Attempt.Fail(this._("MOBILE_29|Something went wrong."));
    }
}
