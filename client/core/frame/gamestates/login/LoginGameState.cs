/*
 * Closes dialogs, checks the version for the selected market, unlocks the saved password and then
 * shows the login scene. Failed logins end here through OnLoginError, and the inherited handler
 * leads on after a successful one.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Core.Frame.GameStates.Login;

/// <summary>Replaces all scenes with the login screens.</summary>
public sealed class LoginGameState(
    CloseAllDialogsNonAnimatedCommand closeAllDialogs, CheckVersionCommand checkVersion, IMarketModelDataProvider market,
    IAccountModelDataProvider account)
    : AbstractLoginGameState(GameStateId.Login)
{
    public override IEnumerator Load()
    {
        yield return base.Load();
        closeAllDialogs.Execute();
        checkVersion.Execute(market.GetSelectedMarket());

        // The login screen shows the saved password.
        var unlocking = account.UnlockPassword();
        // The scene must not load before this, or it would open without the password.
        yield return new WaitUntil(() => unlocking.IsCompleted);
        yield return SceneLoadUtil.LoadSceneAsync(SceneNames.Login, SceneLoadMode.Single);
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        yield return base.Unload(nextState);
        yield return SceneLoadUtil.UnloadSceneIfLoaded(SceneNames.Login);
    }
}
