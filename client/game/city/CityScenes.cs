/*
 * Loads everything visible in the city in stages, which CityGameState calls in order: the city
 * scene and its HUDs, the tutorial HUD if needed, then the views of the buildings. Each stage
 * reports its progress through the loading state or the startup tracking. The views are created
 * elsewhere: LoadEntityViews fires a command and waits until a signal sets areViewsCreated.
 * Prepare is separate and only gets files ready in advance.
 */
using Tessary.Client.Core.Frame.GameStates.Login;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.Memory;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Game.City;

/// <summary>Loads the city's scene, the scenes of its HUD, and a view for each building.</summary>
public sealed class CityScenes(
    Container container,
    LoadingWaits waits,
    IPerformanceTrackerService performance,
    ILowMemoryDataProvider memory,
    CityLoadingStateChangedSignal.Trigger loadingState,
    CityGameStateLoadAllEntitiesCommand.Trigger loadAllEntities,
    TrackStartupStepCommand trackStep) : SignalSubscriber, INextScenes
{
    /// <summary>
    /// The order of the rows is the order of loading. Each row holds the scene, the state fired
    /// before it loads and the step tracked after it has loaded, so a new HUD needs only a row
    /// here; Prepare picks it up as well.
    /// </summary>
    private static readonly (string Scene, CityLoadingState State, StartupTrackingStep Step)[] Huds =
    [
        ("LeftSidePanel_HUD", CityLoadingState.LOADING_LEFT_SIDEPANEL_HUD, StartupTrackingStep.QuestHUDSceneLoaded),
        ("RightSidePanel_HUD", CityLoadingState.LOADING_RIGHT_SIDEPANEL_HUD, StartupTrackingStep.ChatHUDSceneLoaded),
        ("Bottom_Right_HUD", CityLoadingState.LOADING_BOTTOM_RIGHT_HUD, StartupTrackingStep.BottomRightHUDSceneLoaded),
        ("Bottom_center_HUD_move", CityLoadingState.LOADING_MOVE_HUD, StartupTrackingStep.BottomCenterHUDSceneLoaded),
        ("Bottom_left_HUD", CityLoadingState.LOADING_BOTTOM_LEFT_HUD, StartupTrackingStep.BottomLeftHUDSceneLoaded),
        ("hud_bottom_center_buildingoptions", CityLoadingState.LOADING_CENTER_HUD,
            StartupTrackingStep.BuildingCenterHUDSceneLoaded),
        ("Top_HUD_offers", CityLoadingState.LOADING_TOP_HUD_OFFERS, StartupTrackingStep.TopHUDOfferSceneLoaded),
        ("Player_HUD", CityLoadingState.LOADING_PLAYER_HUD, StartupTrackingStep.PlayerHUDSceneLoaded),
    ];

    // More scenes and templates that the city and its HUD need when they appear. `Prepare` reads their files in advance.
    private static readonly string[]
        PanelContents = ["Quests", "Notifications", "GoodsOverview", "RelicsOverview", "ResourcesOverview"],
        FirstTemplates =
        [
            "City/Views/Building", "City/Views/Bubble", "City/Views/RectangularBubble", "City/Views/Street",
            "City/Views/Expansion", "City/Views/ExpansionIcon", "City/Views/Walker", "Hud/TopBar/TopBar",
            "Quests/Milestones/MilestoneButton",
        ];

    /// <summary>
    /// Shared between LoadEntityViews, which resets it for each load, and the handler in Listen,
    /// which sets it.
    /// </summary>
    private bool areViewsCreated;

    public void Prepare()
    {
        CityMapRenderer.Prepare(memory.GetAssetResolution());
        // Passes 14 scenes: the city, the 8 HUDs and the 5 panel contents.
        Stage.Current.Scenes.Prepare([SceneNames.City, .. Huds.Select(hud => hud.Scene), .. PanelContents], FirstTemplates);
    }

    /// <summary>Loads the scenes of the city and its HUD, one after the other. Skips scenes that are already loaded.</summary>
    public IEnumerator LoadCityAndHuds()
    {
        trackStep.Execute(StartupTrackingStep.WaitingForCityScene);
        loadingState.Fire(CityLoadingState.LOADING_CITY);
        using (performance.CreateStopwatch("CityGameState - Loading City Scene"))
            yield return SceneLoadUtil.LoadSceneIfMissing(SceneNames.City);
        trackStep.Execute(StartupTrackingStep.CitySceneLoaded);
        using (performance.CreateStopwatch("CityGameState - Loading Huds"))
        {
            foreach (var (scene, state, step) in Huds)
                yield return LoadHudScene(scene, state, step);
        }
    }

    /// <summary>
    /// Passes null as the state, so listeners to the loading state hear nothing of this scene; only
    /// the startup step is tracked.
    /// </summary>
    public IEnumerator LoadTutorialHud() => LoadHudScene("Tutorial_HUD", null, StartupTrackingStep.TutorialHUDSceneLoaded);

    public IEnumerator LoadEntityViews()
    {
        // If no city map handles the command, there are no views to wait for.
        areViewsCreated = container.Resolve<CityGameStateLoadAllEntitiesCommand>().HandlerCount == 0;
        loadingState.Fire(CityLoadingState.LOADING_CITY_ENTITIES);
        // Must come after areViewsCreated is reset. A handler that finishes at once sets the flag
        // during this call, and a later reset would erase that and leave the wait below without an
        // end.
        loadAllEntities.Fire();
        // With no handlers the flag is already true, so the wait has nothing to hold it up. With
        // one or more, it lasts until CityEntityViewsAsyncCreateCompletedSignal arrives.
        yield return waits.Until(() => areViewsCreated, "the views of the buildings");
        loadingState.Fire(CityLoadingState.LOADED_CITY_ENTITIES);
    }

    private IEnumerator LoadHudScene(string scene, CityLoadingState? state, StartupTrackingStep step)
    {
        // Declared without a block, so it is disposed when the coroutine ends and the measured
        // time includes the whole loading of the scene.
        using var stopwatch = performance.CreateStopwatch("CityGameState - Loading HUDScene - " + scene);
        if (state is not null)
            loadingState.Fire(state);
        yield return SceneLoadUtil.LoadSceneIfMissing(scene);
        trackStep.Execute(step);
    }

    [Inject]
    private void Listen(CityEntityViewsAsyncCreateCompletedSignal created) => Subscribe(created, () => areViewsCreated = true);
}
