/*
 * Each frame, OnUpdate works out which areas lie in or near the camera's view. When that range
 * changes, or an update is forced, UpdateVisibleAreas requests the missing areas and hands the
 * whole set to the view. Scrolling has no effect until OnInitializeMap has run. Signals bring
 * changed areas, camera targets and dialog events, which ListenToMap and ListenToTournament
 * connect to their handlers. A press and its release count as a click if the pointer hardly moved,
 * and HandleProvinceClick then picks the action. A finished tournament province waits in
 * pendingTournamentProvince until the player leaves a province or closes a reward dialog.
 */
using Tessary.Client.Core.Frame.Memory;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Social.Help;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Loads and draws the part of the world map that the camera sees, and reacts to clicks on provinces.</summary>
public sealed class WorldMapViewController : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// How far above and below the screen the map is loaded and drawn. 1 is half the screen's height. At the sides, the distance
    /// is smaller: it is multiplied by the screen's height, and divided by its width.
    /// </summary>
    private const float ExtendFactor = 1.5f;

    /// <summary>A press that moves further than this share of the screen's height is a drag.</summary>
    private const float CancelShare = 1 / 30f;

    [Wired] private readonly CameraMoverController cameraMoverController = null!;
    [Wired] private readonly WorldMapView worldMapView = null!;
    [Wired] private readonly Camera worldMapCamera = null!;
    [Wired] private readonly Canvas worldMapCanvas = null!, worldMapInfosCanvas = null!;

    [Inject] private readonly IWorldMapDataProvider worldMap = null!;
    [Inject] private readonly IEncountersModelDataProvider encounters = null!;
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly WorldMapAreaFactory areaFactory = null!;
    [Inject] private readonly IInputController input = null!;
    [Inject] private readonly WorldMapFetchAreasCommand fetchAreas = null!;
    [Inject] private readonly WorldMapVisitProvinceCommand visitProvince = null!;
    [Inject] private readonly RequestProvinceInfoCommand requestProvinceInfo = null!;
    [Inject] private readonly CollectGoldMineCommand collectGoldMine = null!;
    [Inject] private readonly OpenBonusReachedDialogCommand openBonusReachedDialog = null!;
    [Inject] private readonly WorldCameraMoveSignal.Trigger cameraMoved = null!;
    [Inject] private readonly ProvinceClickedSignal.Trigger provinceClicked = null!;
    [Inject] private readonly WorldMapFinishedInitializationSignal.Trigger finishedInitialization = null!;

    /// <summary>
    /// This list and the next are refilled by each run of UpdateVisibleAreas, so their contents
    /// hold only until the next run.
    /// </summary>
    private readonly List<IWorldMapArea> areasToUpdate = [];
    private readonly List<string> areasToRequestData = [];
    /// <summary>
    /// Ids with a request under way, kept between runs so that an area is not requested twice. An
    /// id leaves when its area is found loaded, or when the fetch is reported as failed, after
    /// which it can be requested again.
    /// </summary>
    private readonly HashSet<string> areasThatAreBeingRequested = [];

    /// <summary>
    /// The second flag makes the next HandleScrolling update the areas even if the visible range is
    /// the same as before.
    /// </summary>
    private bool isInitialDataReceived, isForceVisibleAreaUpdateRequired;
    private Vector2 pressedPosition, currentPosition, announcedPosition;
    private (OffsetCoordinate TopLeft, OffsetCoordinate BottomRight) visibleAreas;
    /// <summary>
    /// Set when a tournament province is finished, and cleared as soon as
    /// MoveToPendingTournamentProvince takes it up, so its animation is started once.
    /// </summary>
    private ITournamentProvince? pendingTournamentProvince;

    /// <summary>If set, only clicks on this cell have an effect.</summary>
    public OffsetCoordinate? RestrictProvinceClickToCellPosition { get; set; }

    protected override void OnUpdate() => HandleScrolling();

    protected override void OnLateUpdate()
    {
        // Compares with the last announced position, so a camera at rest fires nothing, and
        // several moves before this call give one signal.
        if (worldMapCamera.Node.Position == announcedPosition)
            return;
        announcedPosition = worldMapCamera.Node.Position;
        cameraMoved.Fire();
    }

    protected override void OnDestroy()
    {
        // The field is still null if the object is destroyed before injection, and then no handler
        // was added either.
        if (input is not null)
        {
            input.OnJustPressed -= OnJustPressed;
            input.OnJustReleased -= OnJustReleased;
            input.OnPanning -= OnPanning;
        }

        base.OnDestroy();
    }

    /// <summary>
    /// Needs the injected fields to be set already, because it uses input at once.
    /// </summary>
    [Inject]
    private void ListenToMap(
        IWorldMapCameraController cameraController, WorldMapInitializedSignal initialized,
        WorldMapModelUpdateAreasSignal areasUpdated, WorldMapModelUpdateProvinceSignal provinceUpdated,
        WorldMapAreasNotFetchedSignal areasNotFetched, ProvinceEncounterUpdatedSignal encountersUpdated,
        FocusOnProvinceSignal focusOnProvince, VisitProvinceSignal provinceVisited, ProvinceScreenReadySignal provinceScreenReady,
        LeaveProvinceSignal provinceLeft, LowMemorySignal lowMemory)
    {
        cameraController.SetCamera(worldMapCamera);
        input.OnJustPressed += OnJustPressed;
        input.OnJustReleased += OnJustReleased;
        input.OnPanning += OnPanning;
        // Areas are not requested while the camera is moving. On arrival the visible range may be
        // the same as in the frame before, so without this flag the areas at the target would stay
        // unrequested.
        cameraMoverController.FinishedMoving += () => isForceVisibleAreaUpdateRequired = true;
        cameraMoverController.Stopped += () => isForceVisibleAreaUpdateRequired = true;
        Subscribe(initialized, OnInitializeMap);
        // The signal carries only the changed areas, hence the partial set. UpdateVisibleAreas
        // passes the full visible set instead.
        Subscribe(areasUpdated, areas => worldMapView.UpdateMapAreas(areas, isPartialAreaSet: true));
        Subscribe(provinceUpdated, worldMapView.CreateProvinceView);
        Subscribe(areasNotFetched, areasThatAreBeingRequested.ExceptWith);
        // The signal has only the cell, so the province is looked up again and its view is created
        // from the current data.
        Subscribe(encountersUpdated, cell => worldMapView.CreateProvinceView(worldMap.GetProvinceAt(cell)));
        Subscribe(focusOnProvince, MoveCameraToProvince);
        Subscribe(provinceVisited, MoveCameraToProvince);
        Subscribe(provinceScreenReady, () => ShowMap(false));
        // Shows the map first, so that the completed animation and the camera move that may follow
        // can be seen.
        Subscribe(provinceLeft, _ =>
        {
            ShowMap(true);
            MoveToPendingTournamentProvince();
        });
        Subscribe(lowMemory, OnLowMemory);
    }

    [Inject]
    private void ListenToTournament(
        NHDialogOpeningSignal neighbourHelpOpening, EnterTournamentProvinceSignal enterTournamentProvince,
        TournamentOverviewCellClickedSignal overviewCellClicked,
        PendingTournamentFinishedAnimationSignal tournamentProvinceFinished,
        DialogCloseAnimationCompleteSignal dialogClosed, GameStateLoadedSignal gameStateLoaded)
    {
        Subscribe(neighbourHelpOpening, playerId =>
        {
            // Without a known province for this player, the camera stays where it is.
            if (worldMap.GetPlayerProvince(playerId) is { } city)
                MoveCameraToProvince(city);
        });
        // Takes the same path as a click on the map, so the cell restriction and the scouted check
        // apply here too. A click in the overview, below, goes straight to the encounter.
        Subscribe(enterTournamentProvince, HandleProvinceClick);
        Subscribe(overviewCellClicked, GoToTournamentEncounter);
        // The cast gives null for any other kind of province, which also drops a province that was
        // still pending.
        Subscribe(
            tournamentProvinceFinished, cell => pendingTournamentProvince = worldMap.GetProvinceAt(cell) as ITournamentProvince);
        Subscribe(dialogClosed, window =>
        {
            if (window.Dialog != DialogConstants.RewardScreen && window.Dialog != DialogConstants.TournamentBonusReached)
                return;
            // If closing the reward screen leads to the bonus dialog, the pending province has to
            // wait. Closing the bonus dialog comes through here again and then moves on, unless
            // another one is due.
            if (!OpenBonusReachedDialogIfDue())
                MoveToPendingTournamentProvince();
        });
        Subscribe(gameStateLoaded, _ => OpenBonusReachedDialogIfDue());
    }

    /// <summary>
    /// The order matters. HandleScrolling returns early without the flag, and the camera must be at
    /// the player's city before the visible range is computed. The direct call hands the first
    /// areas to the view before the finished signal fires, without waiting for the next frame.
    /// </summary>
    private void OnInitializeMap()
    {
        isInitialDataReceived = true;
        if (worldMap.OwnPlayerProvince is { } home)
            worldMapCamera.Node.Position = home.Position;
        isForceVisibleAreaUpdateRequired = true;
        HandleScrolling();
        finishedInitialization.Fire();
    }

    private void HandleScrolling()
    {
        if (!isInitialDataReceived)
            return;
        var view = worldMapCamera.VisibleRect;
        // The orthographic size is half the view's height. With a size of 5 and a view 20 wide and
        // 10 high, the margin is 5 * 1.5 = 7.5 above and below, and 7.5 * 10 / 20 = 3.75 at each
        // side.
        var margin = worldMapCamera.OrthographicSize * ExtendFactor * new Vector2(view.Height / view.Width, 1);
        // The world's Y axis points up, so the top left corner takes the smallest X and the
        // largest Y.
        var seen = (
            areaFactory.GetAreaPosition(new Vector2(view.XMin - margin.X, view.YMax + margin.Y)),
            areaFactory.GetAreaPosition(new Vector2(view.XMax + margin.X, view.YMin - margin.Y)));
        if (seen == visibleAreas && !isForceVisibleAreaUpdateRequired)
            return;
        visibleAreas = seen;
        isForceVisibleAreaUpdateRequired = false;
        UpdateVisibleAreas();
    }

    /// <summary>
    /// Sorts the areas of the visible range into those to draw and those to request. A virtual area
    /// goes into both lists, so the view gets the full range before the data is there.
    /// </summary>
    private void UpdateVisibleAreas()
    {
        areasToUpdate.Clear();
        areasToRequestData.Clear();
        var (topLeft, bottomRight) = visibleAreas;
        // Covers at least two rows, and below at least two columns. If the first and last row are
        // both 3, rows 3 and 4 are visited.
        for (var row = topLeft.R; row <= Math.Max(bottomRight.R, topLeft.R + 1); row++)
        {
            for (var column = topLeft.Q; column <= Math.Max(bottomRight.Q, topLeft.Q + 1); column++)
            {
                var area = worldMap.GetWorldAreaAt(new OffsetCoordinate(column, row));
                areasToUpdate.Add(area);

                // Does not request areas that the camera only flies over. This method runs again when the camera arrives.
                if (area is not VirtualWorldMapArea)
                    areasThatAreBeingRequested.Remove(area.Id);
                else if (!cameraMoverController.IsMoving && areasThatAreBeingRequested.Add(area.Id))
                    areasToRequestData.Add(area.Id);
            }
        }

        // Sends no empty request. The ids are copied into a new collection, because the list is
        // cleared on the next run.
        if (areasToRequestData.Count > 0)
            fetchAreas.Execute([.. areasToRequestData]);
        worldMapView.UpdateMapAreas(areasToUpdate, isPartialAreaSet: false);
    }

    /// <summary>
    /// Resets both positions. Otherwise a press without panning would be measured against the end
    /// of the previous drag.
    /// </summary>
    private void OnJustPressed(Vector2 position, bool isOverUI) => pressedPosition = currentPosition = position;

    private void OnPanning(Vector2 lastPosition, Vector2 position, Vector2 deltaPosition, bool isOverUI) =>
        currentPosition = position;

    /// <summary>
    /// Ignores releases over the UI, while the map is hidden, and after a drag. On a screen 1080
    /// high, the limit is 1080 / 30 = 36. The distance runs from the press to the last panning
    /// position, so a pointer that returns to its start still clicks.
    /// </summary>
    private void OnJustReleased(Vector2 position, bool isOverUI)
    {
        if (isOverUI || !worldMapCamera.IsActiveAndEnabled
            || Vector2.Distance(pressedPosition, currentPosition) > Stage.ScreenSize.Y * CancelShare)
            return;
        var cell = HexGridUtils.GetCellPosition(worldMapCamera.ScreenToWorld(position));
        HandleProvinceClick(worldMap.GetProvinceAt(cell));
    }

    private void HandleProvinceClick(IWorldMapProvince province)
    {
        if (RestrictProvinceClickToCellPosition is { } only && only != province.CellPosition)
            return;
        // Fires before the scouted check, so listeners also hear of clicks on provinces that are
        // not scouted.
        provinceClicked.Fire(province);
        if (!province.IsScouted)
            return;
        // Only the first matching case runs. A province that matches none, such as a completed one
        // or a mine still cooling down, causes no action beyond the signal.
        switch (province)
        {
            case ITournamentProvince { CanEnter: true } when tournament.IsActive():
                GoToTournamentEncounter(province.CellPosition);
                break;
            case GoodProvince { Group: ProvinceGroup.GOODS, IsCompleted: false } good when !encounters.IsVisitingAProvince:
                visitProvince.Execute(good);
                break;
            case IGoldMineProvince { IsReadyToCollect: true } mine:
                collectGoldMine.Execute(mine);
                break;
        }
    }

    private void GoToTournamentEncounter(OffsetCoordinate cell)
    {
        requestProvinceInfo.Execute(cell);
        MoveCameraTo(cell);
    }

    private void MoveCameraToProvince(IWorldMapProvince province) => MoveCameraTo(province.CellPosition);

    private void MoveCameraTo(OffsetCoordinate cell) => cameraMoverController.MoveTo(HexGridUtils.GetCellCoordinatesAt(cell));

    /// <summary>
    /// Disabling the camera also turns off clicks on the map, because OnJustReleased checks it.
    /// </summary>
    private void ShowMap(bool isShown) =>
        worldMapCamera.Enabled = worldMapCanvas.Enabled = worldMapInfosCanvas.Enabled = isShown;

    /// <summary>
    /// Returns whether the dialog was opened, so that the caller can hold back the camera move.
    /// </summary>
    private bool OpenBonusReachedDialogIfDue()
    {
        if (!tournament.ShouldOpenBonusReachedDialog())
            return false;
        openBonusReachedDialog.Execute();
        return true;
    }

    private void MoveToPendingTournamentProvince()
    {
        if (pendingTournamentProvince is not { } finished)
            return;
        // Cleared before anything else happens, so a later dialog or province exit does not repeat
        // the move. A province at level 0 is dropped here without a move.
        pendingTournamentProvince = null;
        if (finished.Level == 0)
            return;
        // The camera moves on when the animation has finished. Without a tournament view for the
        // province there is nothing to play, so it moves at once.
        if (worldMapView.GetProvinceView(finished) is TournamentProvinceView view)
            view.PlayCompletedAnimation(MoveToNextProvince);
        else
            MoveToNextProvince();
    }

    private void MoveToNextProvince()
    {
        if (worldMap.GetNextTournamentProvince() is { } next)
            MoveCameraToProvince(next);
    }

    private void OnLowMemory()
    {
        // Pooling may take away views that are still needed, so the next frame passes the whole
        // visible set to the view again.
        worldMapView.PoolOldProvinces();
        isForceVisibleAreaUpdateRequired = true;
    }
}
