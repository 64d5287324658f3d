/*
 * Leads through a visit as a coroutine. Load frees the pictures of the previous city, waits for
 * the city data if none is stored, aims the camera, and then fires the signal that starts the
 * drawing and waits for the buildings. The waits end through flags that the signal handlers or
 * AbortLoading set. Unload puts the camera back, drops the visited city and frees its pictures.
 */
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>Shows another player's city, in the same scene as the player's own city.</summary>
public sealed class VisitingGameState(
    LoadingWaits waits,
    ICityMapCameraController camera,
    IVisitedPlayersCityDataProvider visitedCity,
    CityChangeModeSignalVisit.Trigger changeMode,
    VisitedCityStartLoadingBuildingsCommand.Trigger startLoadingBuildings,
    RequestVisitedPlayersCityCommand requestCity,
    UnloadVisitedCityCommand unloadVisitedCity,
    UnloadAllCityAssetsCommand unloadCityAssets) : GameState(GameStateId.Visiting)
{
    /// <summary>
    /// Saved before Load moves the camera and put back by Unload, because both cities share one
    /// camera.
    /// </summary>
    private (Vector2 Position, float Zoom) viewAtHome;
    /// <summary>
    /// Each of these has to be cleared before the step that can set it. Cleared afterwards, it
    /// could wipe out an answer that came at once, and the wait would miss it.
    /// </summary>
    private bool hasVisitedCityDataBeenLoaded, haveVisitedCityBuildingsBeenLoaded, hasLoadingBeenCancelled;

    public override IEnumerator Load()
    {
        yield return base.Load();
        hasLoadingBeenCancelled = false;
        viewAtHome = camera.View;
        ReleaseCityAssets();
        changeMode.Fire();
        // A city is already stored if the controller loaded it to check its pictures. The request
        // and its wait are then skipped.
        if (!visitedCity.HasDownloadedPlayerCity())
        {
            hasVisitedCityDataBeenLoaded = false;
            waits.Ask(requestCity.Execute);
            ErrorTracking.Log("Start loading Visited City data");
            yield return waits.UntilAnswered(() => hasLoadingBeenCancelled || hasVisitedCityDataBeenLoaded, "the visited city");
            // After a cancel there may be no city, and the steps below need the position of its
            // main hall.
            if (hasLoadingBeenCancelled)
                yield break;
        }

        SceneLoadUtil.SetActiveScene(SceneNames.City);
        ErrorTracking.Log("Start loading Visited City Buildings");
        haveVisitedCityBuildingsBeenLoaded = false;

        // Moves the camera to its final view before the buildings load, because their pictures are decoded in the resolution that
        // this view needs.
        camera.ZoomInToAnimated(visitedCity.GetMainHallCenterPosition(), animationTime: 0);
        startLoadingBuildings.Fire();
        yield return waits.Until(() => hasLoadingBeenCancelled || haveVisitedCityBuildingsBeenLoaded, "the visited buildings");
        // Skips the intro if the wait ended through a cancel while the buildings were still
        // missing.
        if (haveVisitedCityBuildingsBeenLoaded)
            camera.EnableCameraAndDoCityIntro(visitedCity.GetMainHallCenterPosition());
    }

    /// <summary>
    /// Only sets a flag, which ends the current wait in Load. A request already sent is not
    /// withdrawn here.
    /// </summary>
    public override void AbortLoading()
    {
        ErrorTracking.Log("Abort Loading Visited City");
        hasLoadingBeenCancelled = true;
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        camera.View = viewAtHome;
        camera.SetCameraEnabled(false);
        // The city is dropped before its pictures are released, because data still in use could
        // keep them in memory.
        unloadVisitedCity.Execute();
        ReleaseCityAssets();
        yield return base.Unload(nextState);
    }

    /// <summary>Releases the pictures of the city, so that the pictures of two cities are never in memory together.</summary>
    private void ReleaseCityAssets()
    {
        // Comes first, so that the pictures it lets go of count as unused in the next step.
        unloadCityAssets.Execute();
        Stage.Current.Assets.ReleaseUnused();
    }

    [Inject]
    private void Initialize(VisitedPlayersCityDataChangedSignal dataChanged, VisitedCityBuildingsLoadedSignal buildingsLoaded)
    {
        // This signal also fires when the controller stores a city before the state opens. That
        // does no harm to the wait, because Load clears the flag before its own request.
        Subscribe(dataChanged, () => hasVisitedCityDataBeenLoaded = true);
        Subscribe(buildingsLoaded, () => haveVisitedCityBuildingsBeenLoaded = true);
    }
}
