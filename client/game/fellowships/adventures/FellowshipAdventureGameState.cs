/*
 * Ties the map's scene to the game state, loading it on entry and unloading it on exit, each
 * before the base class does its own part.
 */
namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class FellowshipAdventureGameState(FellowshipAdventureGetOverviewCommand getOverview)
    : GameState(GameStateId.FellowshipAdventure)
{
    public override IEnumerator Load()
    {
        // The command is started but not waited for, so the scene load begins without the answer.
        getOverview.Execute();
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(SceneNames.FellowshipAdventure);
        yield return base.Load();
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        yield return SceneLoadUtil.UnloadSceneIfLoaded(SceneNames.FellowshipAdventure);
        yield return base.Unload(nextState);
    }
}
