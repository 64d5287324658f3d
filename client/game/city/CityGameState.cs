/*
 * Takes the player into their own city and out again. Load notes what the tutorial needs, loads
 * the scenes through LoadScenes and then the building views, and only then enables the camera and
 * sets the default mode. Pause drops the selection, and Unload disables the camera. The field
 * isLoadingCitySceneForFirstTime connects the steps: LoadScenes sets it, Load reads it for the
 * welcome, and OnAfterGameStateChanged clears it once the city is reported as loaded.
 */
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.Client.Game.Tutorial;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.City;

/// <summary>
/// The game state of the player's own city. Loads the scenes and the buildings, enables the camera, and starts the tutorial if
/// necessary.
/// </summary>
public sealed class CityGameState(
    LoadingWaits waits,
    CityScenes scenes,
    CityArrival arrival,
    ICityLoadingDataProvider cityLoading,
    ICityLoadingSetter cityLoadingSetter,
    ICityMapCameraController camera,
    ITutorialModelDataProvider tutorial,
    IPerformanceTrackerService performance,
    CityChangeModeSignal.Trigger changeMode,
    CityGameStateLoadedFirstTimeSignal.Trigger loadedFirstTime,
    CrmDisplayPointReachedSignal.Trigger displayPoint,
    TrackStartupStepCommand trackStep,
    WorldMapStartupCommand worldMapStartup,
    StartTutorialCommand startTutorial,
    CompleteTutorialCommand completeTutorial,
    CityDeselectEntityCommand deselectEntity) : GameState(GameStateId.City)
{
    private bool isLoadingCitySceneForFirstTime;

    public override IEnumerator Load()
    {
        yield return base.Load();
        // Taken after the base class has loaded, so the duration passed to the welcome covers only
        // the city's own loading.
        var began = Stage.Current.Time.Real;

        // Reads these values before loading, because an answer from the server may change them during loading.
        var startsTutorial = tutorial.ShouldStartTutorial;
        var resendsTutorialFinish = tutorial.ShouldResendTutorialFinished;
        using (performance.CreateStopwatch("CityGameState - Loading"))
        {
            yield return LoadScenes(startsTutorial);
            // Asked before the views load, so the answer can arrive in the meantime. Load waits
            // for it only near the end.
            if (resendsTutorialFinish)
                waits.Ask(completeTutorial.Execute);
            yield return scenes.LoadEntityViews();
            SceneLoadUtil.SetActiveScene(SceneNames.City);
        }

        performance.Finish();
        trackStep.Execute(StartupTrackingStep.CityLoaded);
        camera.SetCameraEnabled(true);
        changeMode.Fire(CityActionState.DEFAULT, null, null);
        // A tutorial that starts now needs no wait for the finish of an earlier one. Otherwise the
        // wait also ends on a timeout or a failure, so a missing answer cannot keep the player out
        // of the city.
        if (startsTutorial)
            startTutorial.Execute();
        else if (resendsTutorialFinish)
            yield return waits.UntilOrTimeout(() => tutorial.HasReceivedTutorialFinish, endsOnFailure: true);
        // Depends on the flag still being set, so this must run before OnAfterGameStateChanged
        // clears it.
        if (isLoadingCitySceneForFirstTime)
            arrival.Welcome(Stage.Current.Time.Real - began, startsTutorial);
        yield return null;
    }

    public override IEnumerator Pause()
    {
        yield return base.Pause();
        deselectEntity.Execute();
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        camera.SetCameraEnabled(false);
        yield return base.Unload(nextState);
    }

    private IEnumerator LoadScenes(bool startsTutorial)
    {
        // Read before the setter below reports a new loading state, because the answer must
        // describe the time before this load.
        isLoadingCitySceneForFirstTime = !cityLoading.IsCitySceneLoadingFinished;
        cityLoadingSetter.SetCityScenesLoading(true);
        yield return scenes.LoadCityAndHuds();
        // With a tutorial, its HUD is loaded and the world map is not started here. Without one,
        // the world map starts on the first load only, not on each return to the city.
        if (startsTutorial)
            yield return scenes.LoadTutorialHud();
        else if (isLoadingCitySceneForFirstTime)
            worldMapStartup.Execute();
        cityLoadingSetter.SetCityScenesLoading(false);
        yield return null;
    }

    private void OnAfterGameStateChanged(GameStateId id)
    {
        // The signal reports other game states too.
        if (id != GameStateId.City)
            return;
        // Copied before it is cleared, because both signals below depend on the old value. A first
        // load sends "login" and then "instant"; a later return sends "backToCity" and then
        // "instant".
        var isFirst = isLoadingCitySceneForFirstTime;
        isLoadingCitySceneForFirstTime = false;
        if (isFirst)
            loadedFirstTime.Fire();
        displayPoint.Fire(isFirst ? "login" : "backToCity");
        displayPoint.Fire("instant");
    }

    [Inject]
    private void Initialize(GameStateLoadedSignal stateLoaded) => Subscribe(stateLoaded, OnAfterGameStateChanged);
}
