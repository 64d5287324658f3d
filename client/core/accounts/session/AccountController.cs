/*
 * Offers one entry point for starting, logging in, switching and ending sessions, and passes most
 * calls straight to the class that does the work. Its own logic lies in the order of steps for a
 * new account, a manual logout and a relog. A redirect exception on the bus counts as a session
 * timeout and leads to Relog.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Accounts.Session;

public sealed class AccountController(
    FirstScreen firstScreen, LoginAttempt attempt, RememberedLogin remembered, MasterLoginRouter router, MarketChoice market,
    SessionEnd sessionEnd, IMarketModelDataProvider markets, IGameStateMachine gameStateMachine,
    IGameStateModelDataProvider gameState, DoWorldLoginCommand doWorldLogin) : QuorController, IAccountController
{
    public void Startup() => firstScreen.Open();

    public void ContinueSession() => remembered.ContinueSession();

    public void Reauthenticate() => remembered.Reauthenticate();

    public void CreateNewPlaynowAccount()
    {
        ErrorTracking.Log("Play now");
        // Drops a login attempt still in progress before race selection opens, so that the new
        // account does not compete with it.
        attempt.Abandon();
        gameStateMachine.GotoState(GameStateId.RaceSelection);
    }

    public void PlayAsAdmin() => remembered.PlayAsAdmin();

    public void MasterLogin(string name, string password, bool continuePlaying) => router.LogIn(name, password, continuePlaying);

    public void WorldLogin(World? world) => doWorldLogin.Execute(world);

    public void WorldLogout(bool switchToLoginScreen) => sessionEnd.LeaveWorld(switchToLoginScreen);

    public void MasterLogout() => sessionEnd.LeaveMarket();

    public void ManualLogout()
    {
        ErrorTracking.Log("Player logged out manually!");
        // The remembered login is set aside before the world is left, so the login screen already
        // finds it that way when it opens.
        remembered.SetAside();
        WorldLogout(switchToLoginScreen: true);
    }

    /// <summary>
    /// Logs in again through the AutomaticLogin state if the remembered data is enough. Otherwise
    /// the player is sent to the login screen.
    /// </summary>
    public void Relog()
    {
        ErrorTracking.Log("Re-logging in player");
        if (!remembered.IsEnough)
        {
            WorldLogout(
                switchToLoginScreen: gameState.CurrentGameStateId != GameStateId.Login || gameStateMachine.IsInTransition());
            return;
        }

        // No switch to the login screen here, because the next line chooses AutomaticLogin as the
        // target.
        WorldLogout(switchToLoginScreen: false);
        gameStateMachine.GotoState(GameStateId.AutomaticLogin);
    }

    public void UpdateSelectedMarket(Market selected) => market.Select(selected);

    protected override void SubscribeToBus() =>
        Subscribe<ResponseExceptionServiceRedirect>(HandleRedirectSessionTimeout);

    private void HandleRedirectSessionTimeout(ResponseExceptionServiceRedirect redirect)
    {
        var message = new SessionTimeOutError(redirect.ResponseData).GetLogMessage();
        Log.Info(message);
        ErrorTracking.Log($"Session timed out, relogging. logMessage: {message}");
        // Outside a market there is no session to restore, so the timeout is only logged.
        if (markets.IsLoggedIntoMarket())
            Relog();
    }
}
