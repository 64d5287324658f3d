using Tessary.Client.Core.Accounts.Credentials;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Chooses the first screen of the game. If the saved login was lost, also tells the player.</summary>
public sealed class FirstScreen(
    IAccountModelDataProvider account, MarketChoice market, IGameStateMachine gameStateMachine,
    OpenGenericErrorPopupCommand openErrorPopup)
    : SignalSubscriber
{
    private bool mustTellOfLostLogin;

    public void Open()
    {
        var wasRestored = !account.HasExistingSession() && Stage.Current.Get<SavedLogins>().TryRestore();
        if (wasRestored)
            market.SelectThatOfSession();

        // Without the preferences, it is unknown whether the player had logged out. A saved session is then enough to return to
        // the city.
        var preferences = Stage.Current.Get<Preferences>();
        var isSessionEnough = wasRestored || !preferences.WereFound;
        var canContinue = account.HasExistingSession()
            && (isSessionEnough || (account.WasConnectedToMarketAndWorld() && !account.DidManuallyLogout()));
        mustTellOfLostLogin = preferences.WereLost || CredentialStore.Current.WereLost;
        if (account.IsAdminLogin() || canContinue)
        {
            gameStateMachine.GotoState(account.IsAdminLogin() ? GameStateId.AdminLogin : GameStateId.AutomaticLogin);
            return;
        }

        // The next screen depends on the saved password, for which a locked keyring first asks the player.
        var unlocking = account.UnlockPassword();
        var mainThread = MainThreadQueueService.Instance;
        if (unlocking.IsCompleted)
            OpenWithoutSession(wasRestored);
        else
            unlocking.ContinueWith(_ => mainThread?.Queue(() => OpenWithoutSession(wasRestored)), TaskScheduler.Default);
    }

    private void OpenWithoutSession(bool wasRestored)
    {
        // `CredentialStore.WereLost` is only correct after the saved password has been read.
        var isLoginSaved = account.IsAllLoginDataSaved();
        mustTellOfLostLogin |= CredentialStore.Current.WereLost || (wasRestored && !isLoginSaved);
        gameStateMachine.GotoState(mustTellOfLostLogin || isLoginSaved ? GameStateId.Login : GameStateId.RaceSelection);
    }

    private void TellOfLostLogin(GameStateId state)
    {
        if (state == GameStateId.AutomaticLogin)
            return;
        if (mustTellOfLostLogin && state == GameStateId.Login)
            openErrorPopup.Execute(new LostLoginErrorPopupConfiguration());
        mustTellOfLostLogin = false;
    }

    [Inject]
    private void Listen(GameStateTransitionFinished transitionFinished) => Subscribe(transitionFinished, TellOfLostLogin);
}
