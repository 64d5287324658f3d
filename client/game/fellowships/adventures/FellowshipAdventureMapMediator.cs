/*
 * Keeps the map's markers in step with the adventure data and turns clicks into windows.
 * Initialize connects the signals, and OnStart loads the map, collects the markers and draws them
 * for the first time. Opening a waypoint takes two steps: a click stores it in waypointToOpen and
 * raises the loading blocker, then OpenWaitingWaypoint shows the window once the command succeeds
 * or the contributors are updated. An error, another dialog or leaving the map ends the wait
 * through ForgetWaypoint.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Hud;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>The map of the fellowship adventure. A click on a marker opens a window with a waypoint or with rewards.</summary>
public sealed class FellowshipAdventureMapMediator : SceneObjectWithSignalSubscriber, IRequestCallback
{
    private const string MapBundle = FellowshipAdventureConstants.FELLOWSHIP_ADVENTURE_MAP_ASSETBUNDLE_NAME;

    [Wired] private readonly Camera adventureCamera = null!;
    [Wired] private readonly MapRenderer mapRenderer = null!;
    [Wired] private readonly Node uiParent = null!, endlessPitSwirl = null!;
    [Wired] private readonly List<SpriteRenderer> endlessPitRenderers = [];

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;
    [Inject] private readonly IFellowshipAdventureWaypointDataProvider configs = null!;
    [Inject] private readonly IFellowshipAdventureSpriteResolver sprites = null!;
    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly ILoadingBlocker loadingBlocker = null!;
    [Inject] private readonly IGameStateMachine gameStates = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;
    [Inject] private readonly FellowshipAdventureOpenWaypointCommand openWaypoint = null!;
    [Inject] private readonly FellowshipAdventureGetOverviewCommand getOverview = null!;

    private List<WaypointView> markers = [];
    /// <summary>
    /// Set while a clicked waypoint is waiting for its window. ForgetWaypoint also reads it to
    /// decide whether there is a blocker to hide.
    /// </summary>
    private IWaypoint? waypointToOpen;
    /// <summary>
    /// Keeps the pit sprites from being fetched again on each overview update.
    /// </summary>
    private bool hasPitSprites;

    public void OnSuccess() => OpenWaitingWaypoint();

    public void OnError(IError error) => ForgetWaypoint();

    protected override void OnStart()
    {
        mapRenderer.LoadMap(MapBundle);
        // The list is filled only here. A signal that arrives earlier finds no markers to redraw,
        // and the Refresh below makes up for that.
        markers = [.. uiParent.GetAllInChildren<WaypointView>()];
        markers.ForEach(marker => marker.Clicked += OnMarkerClicked);
        Refresh();
    }

    // The player may leave the map while a waypoint is being loaded. Without this, the blocker would stay over the next screen.
    protected override void OnDestroy()
    {
        base.OnDestroy();
        ForgetWaypoint();
    }

    [Inject]
    private void Initialize(
        IFellowshipAdventureMapCameraController cameraController, FellowshipAdventureOverviewUpdatedSignal overviewUpdated,
        WaypointsUpdatedSignal waypointsUpdated, SeasonalEventFinishedSignal eventFinished, DialogOpenedSignal dialogOpened,
        ChestContributorsUpdatedSignal contributorsUpdated, OwnGuildChangedSignal guildChanged, IOwnGuildDataProvider ownGuild)
    {
        cameraController.SetBounds(mapRenderer.Bounds);
        cameraController.SetCamera(adventureCamera);
        Subscribe(overviewUpdated, Refresh);
        Subscribe(waypointsUpdated, RefreshMarkers);
        // Another dialog cancels the wait, so the waypoint window does not open on top of it
        // later. For the waypoint's own window this does nothing, because the field is already
        // cleared by then.
        Subscribe(dialogOpened, _ => ForgetWaypoint());
        Subscribe(contributorsUpdated, OpenWaitingWaypoint);
        Subscribe(eventFinished, finished =>
        {
            if (finished.Type == SeasonalEventType.FELLOWSHIP_ADVENTURE)
                openGameState.Execute(GameStateId.City);
        });
        Subscribe(guildChanged, () =>
        {
            if (!ownGuild.IsInGuild)
                openGameState.Execute(GameStateId.City);
        });
    }

    private void Refresh()
    {
        RefreshMarkers();
        endlessPitSwirl.SetActive(adventure.IsEndlessMode);
        if (!adventure.IsEndlessMode || hasPitSprites)
            return;
        // The name of each renderer's node is the name of its sprite in the map bundle, so
        // renaming a node changes which sprite is requested.
        foreach (var renderer in endlessPitRenderers)
            renderer.Sprite = assets.GetUISprite(renderer.Node.Name, MapBundle);
        hasPitSprites = true;
    }

    private void RefreshMarkers()
    {
        var path = adventure.GetSelectedPath();
        foreach (var marker in markers)
        {
            var waypoint = adventure.GetWaypoint(marker.WaypointId);
            var config = configs.GetConfig(marker.WaypointId);
            // Outside endless mode, the finish marker is shown even when the adventure has no
            // waypoint for it. Other markers need both a config and a waypoint.
            var isFinish = marker.WaypointId == FellowshipAdventureConstants.STAGE_FINISH_NAME && !adventure.IsEndlessMode;
            var isShown = config is not null && (waypoint is not null || isFinish);
            marker.Node.SetActive(isShown);
            if (!isShown)
                continue;
            marker.SetSprites(
                sprites.GetFellowshipAdventureWaypointIcon(waypoint, config!),
                sprites.GetFellowshipAdventureWaypointStumpIcon(waypoint, config!),
                sprites.GetFellowshipAdventureCheckmark(waypoint, config!));
            // A waypoint of type "flag" is drawn as locked whatever its real state is. The
            // fallback to LOCKED covers the finish marker without a waypoint.
            marker.SetState(config!.Type.Name == "flag" ? WaypointState.LOCKED : waypoint?.State ?? WaypointState.LOCKED);
            marker.SetOnSelectedPath(path.Contains(marker.WaypointId));
        }
    }

    private void OnMarkerClicked(WaypointView marker)
    {
        if (configs.GetConfig(marker.WaypointId) is not { } config)
        {
            ErrorTracking.RecordException("WaypointConfigNull", "No config for the given waypoint could be found");
        }
        else if (config.Theme == FellowshipAdventureWaypointTheme.NONE)
        {
            // A waypoint without a theme stands for rewards, so the reward window opens instead.
            // The overview is requested first, and the window redraws when the update signal
            // fires.
            getOverview.Execute();
            openDialog.Execute(DialogConstants.FellowshipAdventureReward);
        }
        else if (adventure.GetWaypoint(marker.WaypointId) is { } waypoint)
        {
            // The blocker and the stored waypoint must be in place before the command runs,
            // because its callback relies on both.
            loadingBlocker.Show();
            waypointToOpen = waypoint;
            openWaypoint.Execute(waypoint, this);
        }
    }

    private void OpenWaitingWaypoint()
    {
        // Both OnSuccess and the contributors signal lead here, and whichever comes first opens
        // the window; the other then finds null. During a state transition the waypoint is kept
        // for a later call.
        if (waypointToOpen is not { } waypoint || gameStates.IsInTransition())
            return;
        // Clearing first hides the blocker before the window appears. The local variable still
        // holds the waypoint for the next line.
        ForgetWaypoint();
        openDialog.Execute(DialogConstants.FellowshipAdventureWaypoint, waypoint);
    }

    private void ForgetWaypoint()
    {
        // Hides the blocker only if this class is waiting, so repeated calls, or a call from
        // OnDestroy with nothing pending, leave a blocker shown by others alone.
        if (waypointToOpen is not null)
            loadingBlocker.Hide();
        waypointToOpen = null;
    }
}
