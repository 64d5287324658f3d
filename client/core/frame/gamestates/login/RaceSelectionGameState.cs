/*
 * Adds the race selection scene to the loaded ones and removes it on unload. The inherited login
 * handler opens the next state.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Frame.GameStates.Login;

/// <summary>Lets a new player choose a race.</summary>
public sealed class RaceSelectionGameState(
    CheckVersionCommand checkVersion, IMarketModelDataProvider market, INextScenes nextScenes)
    : AbstractLoginGameState(GameStateId.RaceSelection)
{
    public override IEnumerator Load()
    {
        yield return base.Load();
        checkVersion.Execute(market.GetSelectedMarket());
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(SceneNames.RaceSelection);
        // Comes after the scene has loaded, so that reading ahead does not compete with the screen
        // the player waits for.
        nextScenes.Prepare();
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        yield return base.Unload(nextState);
        yield return SceneLoadUtil.UnloadSceneIfLoaded(SceneNames.RaceSelection);
    }
}
