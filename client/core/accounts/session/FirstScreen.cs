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
        // Only a saved password can help a player without a session. The system may ask the player before it reveals the password.
        var unlocking = account.HasExistingSession() ? Task.CompletedTask : CredentialStore.Current.Unlock();
        var mainThread = MainThreadQueueService.Instance;
        if (unlocking.IsCompleted)
            Choose();
        else
            unlocking.ContinueWith(_ => mainThread?.Queue(Choose), TaskScheduler.Default);
    }

    private void Choose()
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
        // `CredentialStore.WereLost` is only correct after `HasExistingSession` has loaded the saved credentials.
        mustTellOfLostLogin = preferences.WereLost || CredentialStore.Current.WereLost
            || (wasRestored && !account.IsAllLoginDataSaved());
        gameStateMachine.GotoState(
            account.IsAdminLogin() ? GameStateId.AdminLogin
            : canContinue ? GameStateId.AutomaticLogin
            : mustTellOfLostLogin || account.IsAllLoginDataSaved() ? GameStateId.Login
            : GameStateId.RaceSelection);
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
