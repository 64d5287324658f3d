/*
 * Loads and unloads the world map's screen. Load empties the model, asks for the startup data,
 * loads the scene while the answer is on its way, and then has the map drawn. Two flags, set by
 * signals, tell the waiting coroutine when the data and the view are ready.
 */
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game.WorldMap;

public sealed class WorldMapGameState(
    LoadingWaits waits,
    WorldMapStartupCommand worldMapStartup,
    WorldMapInitializedSignal.Trigger initialized,
    WorldMapLeaveProvinceCommand leaveProvince,
    IEncountersModelDataProvider encounters,
    IWorldMapModelSetter worldMap) : GameState(GameStateId.WorldMap)
{
    /// <summary>
    /// Each flag must be reset before the step that leads to its signal, or a value from an earlier
    /// visit would end the wait too soon.
    /// </summary>
    private bool isDataLoaded, isInitialized;

    public override IEnumerator Load()
    {
        yield return base.Load();
        yield return waits.ForRequiredBundles();
        isDataLoaded = false;

        // Removes outdated data, which a late answer may have added after the player last left the map.
        worldMap.Clear();
        // The answer can arrive while the scene still loads. The flag keeps that fact until the
        // wait below checks it.
        waits.Ask(worldMapStartup.Execute);
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(SceneNames.WorldMap);
        yield return waits.UntilAnswered(() => isDataLoaded, "the world map");
        // Must come before Fire, because a subscriber could finish at once and its signal would
        // then be overwritten.
        isInitialized = false;
        initialized.Fire();
        yield return waits.Until(() => isInitialized, "the world map's view");
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        yield return base.Unload(nextState);
        worldMap.Clear();
        // Also leaves an open province, so that the visit does not outlast the map.
        if (encounters.IsVisitingAProvince)
            leaveProvince.Execute();
        yield return SceneLoadUtil.UnloadSceneIfLoaded(SceneNames.WorldMap);
    }

    [Inject]
    private void Initialize(WorldMapDataLoadedSignal dataLoaded, WorldMapFinishedInitializationSignal finishedInitialization)
    {
        Subscribe(dataLoaded, () => isDataLoaded = true);
        Subscribe(finishedInitialization, () => isInitialized = true);
    }
}
