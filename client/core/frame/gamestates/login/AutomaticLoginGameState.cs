/*
 * Shows the loading scene and then tries the ways to log in without the player's input, falling
 * back to the login screen.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Core.Frame.GameStates.Login;

/// <summary>Logs in with the saved session or password, behind the loading screen.</summary>
public sealed class AutomaticLoginGameState(
    IMarketModelDataProvider market,
    IAccountModelDataProvider account,
    IAccountController accountController,
    INextScenes nextScenes,
    CloseAllDialogsCommand closeAllDialogs) : AbstractLoginGameState(GameStateId.AutomaticLogin)
{
    public override IEnumerator Load()
    {
        yield return base.Load();
        closeAllDialogs.Execute();
        // While this scene is loaded, GameStateMachine also uses it as the loading screen for the
        // switch to the city.
        yield return SceneLoadUtil.LoadSceneAsync(SceneNames.CityLoading, SceneLoadMode.Single);
        if (account.HasExistingSession())
            accountController.ContinueSession();
        else if (market.IsLoggedIntoWorld() || !account.IsAllLoginDataSaved())
            OnLoginError();
        else
            accountController.Reauthenticate();
        // Does not wait for the login's answer, so the files are read meanwhile.
        nextScenes.Prepare();
    }
}
