using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Masks;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Interactions;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Tutorial.Hud;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.Tutorial;

/// <summary>Lets the tutorial's steps use the rest of the game, for example to block input or to find buildings.</summary>
public sealed class TutorialHelpers(
    IScreenMask screenMask,
    IInputController input,
    ICityMapCameraController cityCamera,
    IWorldMapCameraController worldMapCamera,
    IGameStateModelDataProvider gameState,
    IGameStateMachine gameStates,
    ICityModelDataProvider city,
    ICityActionStateDataProvider cityMode,
    MoveCityCameraSignal.Trigger moveCityCamera,
    CityDeselectEntityCommand deselect,
    CitySelectEntityCommand select,
    IWorldMapDataProvider worldMap,
    ProvinceClickedSignal provinceClicked,
    TutorialHUDMediator hudMediator)
{
    private const float CameraSeconds = 0.5f;

    // Caches the results of `Find`. Steps look for components in every frame, and a search goes through all nodes.
    private readonly Dictionary<Type, Component> found = [];

    public IScreenMask ScreenMask => screenMask;

    public TutorialHUDMediator HudMediator => hudMediator;

    public GameStateId GameState => gameState.CurrentGameStateId;

    /// <summary>Whether a screen is being loaded.</summary>
    public bool IsLoading => gameStates.IsInTransition() || SceneLoadUtil.IsLoadingScene;

    public ProvinceClickedSignal ProvinceClicked => provinceClicked;

    public ICityEntity? SelectedEntity => cityMode.SelectedEntity;

    /// <summary>Null until the city has loaded.</summary>
    public ICityMapInteraction? Interaction => InteractionController?.CurrentInteraction;

    private CityMapInteractionController? InteractionController => Find<CityMapInteractionController>();

    private CityMapView? CityMap => Find<CityMapView>();

    /// <summary>The first active component of that type in any scene, if there is one.</summary>
    public T? Find<T>() where T : Component
    {
        if (found.GetValueOrDefault(typeof(T)) is { IsDestroyed: false, IsActiveAndEnabled: true } known)
            return (T)known;
        var component = Stage.Current.Scenes.FindAll<T>().FirstOrDefault();
        if (component is not null)
            found[typeof(T)] = component;
        return component;
    }

    /// <summary>Blocks clicks on all controls, and all gestures on the maps.</summary>
    public void BlockAllInput()
    {
        LockMaps();
        screenMask.HideMask();
        screenMask.ClearInputRestrictions();
        screenMask.BlockAllInput();
    }

    /// <summary>Lets the player use the whole game again.</summary>
    public void ReleaseAllInput()
    {
        screenMask.Disable();
        input.SetActive(true, this);
        cityCamera.IsInputDuringTutorialAllowed = worldMapCamera.IsInputAllowed = true;
        SetSelectionRestrictions(CityMapUserInteractionConstraints.Default);
    }

    public void LockMaps() => input.SetActive(false, this);

    /// <summary>Lets gestures reach the map of the current screen again, but not move its camera.</summary>
    public void UnlockMap()
    {
        cityCamera.IsInputDuringTutorialAllowed = worldMapCamera.IsInputAllowed = false;
        input.SetActive(true, this);
    }

    /// <summary>Restricts what can be selected until the city's mode changes.</summary>
    public void SetSelectionRestrictions(CityMapUserInteractionConstraints constraints) =>
        InteractionController?.SetSelectionRestrictions(constraints);

    public void SetSecondGridHighlightArea(GridPosition position, int width, int height) =>
        Find<CityGrid>()?.SetSecondHighlightArea(position.X, position.Y, width, height);

    public void ClearSecondGridHighlightArea() => Find<CityGrid>()?.ClearSecondHighlightArea();

    public ICityEntity? GetCityEntityAtGridPosition(GridPosition position) => city.GetEntityAtGridPosition(position);

    public void DeselectSelectedCityEntity() => deselect.Execute();

    public void SelectCityEntity(ICityEntity entity) => select.Execute(entity);

    /// <summary>Behaves as if the player had tapped the building.</summary>
    public void TapCityEntity(ICityEntity entity)
    {
        CityMap?.StartWobbling(entity);
        CityMap?.ExecuteSelectBehavior(entity);
    }

    /// <summary>Moves the camera to a place in the city.</summary>
    /// <param name="shift">The place's offset from the screen's centre. 1 is half the screen's height.</param>
    public void ShowInCity(Vector2 cell, Vector2 shift)
    {
        var zoom = cityCamera.GetCamera()?.OrthographicSize ?? 0;
        moveCityCamera.Fire(SceneProjectionHelper.GetWorldPosition(cell) - shift * zoom, CameraSeconds);
    }

    public Vector2 ScreenPositionForGridPosition(Vector2 cell) =>
        cityCamera.GetCamera()?.WorldToScreen(SceneProjectionHelper.GetWorldPosition(cell)) ?? default;

    /// <summary>The rectangle around the diamond shape of one cell.</summary>
    public Rect GetScreenRectForGridPosition(GridPosition cell) => GetScreenRectForCells(cell.ToVector(), Vector2.One);

    /// <summary>The rectangle around the building's footprint and picture, without the smoke above the building.</summary>
    public Rect GetScreenRectForCityEntity(ICityEntity entity)
    {
        var footprint = GetScreenRectForCells(entity.Position.ToVector(), new Vector2(entity.Width, entity.Length));
        if (cityCamera.GetCamera() is not { } camera
            || CityMap?.GetView(entity)?.Sprites is not [{ Sprite: { } picture } renderer, ..])
            return footprint;
        var bounds = picture.Bounds.Transformed(renderer.Node.LocalToWorld);
        return Rect.FromMinMax(
            Vector2.Min(footprint.Min, camera.WorldToScreen(bounds.Min)),
            Vector2.Max(footprint.Max, camera.WorldToScreen(bounds.Max)));
    }

    public bool IsProvinceScouted(OffsetCoordinate cell) => worldMap.GetProvinceAt(cell) is { IsScouted: true };

    public Rect GetScreenRectForWorldMapProvince(OffsetCoordinate cell)
    {
        if (worldMapCamera.GetCamera() is not { } camera)
            return default;
        var middle = HexGridUtils.GetCellCoordinatesAt(cell);
        var half = new Vector2(HexGridUtils.HALF_HEIGHT);
        return Rect.FromMinMax(camera.WorldToScreen(middle - half), camera.WorldToScreen(middle + half));
    }

    private Rect GetScreenRectForCells(Vector2 corner, Vector2 size) => Rect.FromMinMax(
        new Vector2(
            ScreenPositionForGridPosition(corner + size with { X = 0 }).X, ScreenPositionForGridPosition(corner + size).Y),
        new Vector2(
            ScreenPositionForGridPosition(corner + size with { Y = 0 }).X, ScreenPositionForGridPosition(corner).Y));
}
