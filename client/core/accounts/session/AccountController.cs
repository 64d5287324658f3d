using Tessary.Api.Services;
using Tessary.Client.Core.Accounts.Credentials;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Core.Phones.Facebook;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Accounts.Session;

public sealed class AccountController(
    IAccountModelDataProvider account,
    IAccountModelSetter accountSetter,
    IMarketModelDataProvider markets,
    IMarketModelSetters marketSetters,
    IGameStateMachine gameStateMachine,
    IGameStateModelDataProvider gameState,
    LoginAttempt attempt,
    MasterLoginRouter router,
    LogoutSignal.Trigger logout,
    FacebookLoggedOutSignal facebookLoggedOut,
    ContinueSessionCommand continueSession,
    DoAdminTokenLoginCommand doAdminTokenLogin,
    DoWorldLoginCommand doWorldLogin,
    DoWorldLogoutCommand doWorldLogout,
    IBackendConnectionInitializer connection,
    DoMasterLogoutCommand doMasterLogout,
    ChangeLanguageCommand changeLanguage,
    CleanDialogQueueCommand cleanDialogQueue,
    CloseAllDialogsCommand closeAllDialogs,
    IErrorPopupController errorPopups,
    GameStateTransitionFinished transitionFinished) : QuorController, IAccountController
{
    private bool mustTellOfLostLogin;

    public void Startup()
    {
        // The session leads back to the city by itself, whatever else was lost of the login. Only who reads it learns whether it
        // was.
        var werePreferencesLost = Stage.Current.Get<Preferences>().WereLost;
        var canContinue = account.HasExistingSession()
            && (werePreferencesLost || (account.WasConnectedToMarketAndWorld() && !account.DidManuallyLogout()));
        mustTellOfLostLogin = werePreferencesLost || CredentialStore.Current.WereLost;
        gameStateMachine.GotoState(
            account.IsAdminLogin() ? GameStateId.AdminLogin
            : canContinue ? GameStateId.AutomaticLogin
            : mustTellOfLostLogin || account.IsAllLoginDataSaved() ? GameStateId.Login
            : GameStateId.RaceSelection);
    }

    public void ContinueSession()
    {
        if (account.HasExistingSession())
        {
            SelectSessionMarket();
            continueSession.Execute(account.GetMasterSessionToken());
            return;
        }

        ErrorTracking.RecordException(
            nameof(AccountController), "Continue Session called although no session token is saved, trying to reauthenticate");
        accountSetter.InvalidateMasterSession();
        Reauthenticate();
    }

    public void Reauthenticate()
    {
        if (!account.IsAllLoginDataSaved())
        {
            ErrorTracking.RecordException(
                nameof(AccountController), "Reauthenticate called although not all logindata is saved!");
            accountSetter.ResetCredentials();
            return;
        }

        ErrorTracking.Log("Continue playing");
        SelectSessionMarket();
        MasterLogin(account.GetAccountName(), account.GetPassword(), continuePlaying: true);
    }

    public void CreateNewPlaynowAccount()
    {
        ErrorTracking.Log("Play now");
        attempt.Abandon();
        gameStateMachine.GotoState(GameStateId.RaceSelection);
    }

    public void PlayAsAdmin() => doAdminTokenLogin.Execute(account.GetLoginToken(), account.GetLastSelectedWorld());

    public void MasterLogin(string name, string password, bool continuePlaying) => router.LogIn(name, password, continuePlaying);

    public void WorldLogin(World? world) => doWorldLogin.Execute(world);

    public void WorldLogout(bool switchToLoginScreen)
    {
        attempt.Abandon();
        UnfinishedTraffic.Current.SendAheadOfLogout();
        doWorldLogout.Execute();
        connection.EndSession();
        CoroutineService.StopAllCoroutines();
        SceneLoadUtil.ResetSceneLoadingCount();
        cleanDialogQueue.Execute();
        closeAllDialogs.Execute();
        logout.Fire();
        ErrorTracking.Log($"Player has been logged out. Switch to login screen: {switchToLoginScreen}");
        marketSetters.ResetCurrentWorld();
        GameClock.RemoveAllCalls();
        if (switchToLoginScreen)
            gameStateMachine.GotoState(GameStateId.Login);
    }

    public void MasterLogout()
    {
        ErrorTracking.Log("Player logs out of Market.");
        attempt.Abandon();
        doMasterLogout.Execute();
        marketSetters.ResetCurrentMarket();
    }

    public void ManualLogout()
    {
        ErrorTracking.Log("Player logged out manually!");
        if (account.IsGuest())
            accountSetter.ResetCredentials();
        accountSetter.SetManualLogout(true);
        WorldLogout(switchToLoginScreen: true);
    }

    public void Relog()
    {
        ErrorTracking.Log("Re-logging in player");
        if (!account.HasExistingSession() && !account.IsAllLoginDataSaved())
        {
            WorldLogout(
                switchToLoginScreen: gameState.CurrentGameStateId != GameStateId.Login || gameStateMachine.IsInTransition());
            return;
        }

        WorldLogout(switchToLoginScreen: false);
        gameStateMachine.GotoState(GameStateId.AutomaticLogin);
    }

    public void UpdateSelectedMarket(Market market)
    {
        ErrorTracking.Log($"Selected Market {market.Id}");
        attempt.Abandon();
        marketSetters.SetSelectedMarket(market);
        changeLanguage.Execute(market.Locale);
        accountSetter.SetLastMarket(market.Id);
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseExceptionServiceRedirect>(HandleRedirectSessionTimeout);
        Subscribe(transitionFinished, TellOfLostLogin);
        Subscribe(facebookLoggedOut, accountSetter.ResetCredentials);
    }

    private void TellOfLostLogin(GameStateId state)
    {
        if (state == GameStateId.AutomaticLogin)
            return;
        if (mustTellOfLostLogin && state == GameStateId.Login)
            errorPopups.OpenGenericErrorPopup(new LostLoginErrorPopupConfiguration());
        mustTellOfLostLogin = false;
    }

    // The player may have browsed other markets since; the saved token and password are not for their eyes.
    private void SelectSessionMarket()
    {
        if (account.GetSessionMarket() is not "" and var id && id != markets.GetSelectedMarket().Id)
            UpdateSelectedMarket(Market.GetMarketOrFallback(id));
    }

    private void HandleRedirectSessionTimeout(ResponseExceptionServiceRedirect redirect)
    {
        var message = new SessionTimeOutError(redirect.ResponseData).GetLogMessage();
        Log.Info(message);
        ErrorTracking.Log($"Session timed out, relogging. logMessage: {message}");
        if (markets.IsLoggedIntoMarket())
            Relog();
    }
}
