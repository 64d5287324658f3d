using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>Limits what the player can do on the map, for example during the tutorial.</summary>
/// <param name="RestrictSelectionToEntity">If set, the player can select only this entity.</param>
public readonly record struct CityMapUserInteractionConstraints(
    bool AllowSelection, bool AllowDeselection, bool AllowLongHold, bool AllowCollect, ICityEntity? RestrictSelectionToEntity)
{
    public static readonly CityMapUserInteractionConstraints Default = new(true, true, true, true, null);
}

/// <summary>
/// Handles gestures on the map in one mode. <c>entity</c> is the entity under the finger, and positions are in screen pixels.
/// </summary>
public interface ICityMapInteraction
{
    /// <summary>Leaves the mode, and undoes everything that <c>Enter</c> has set up.</summary>
    void Exit();

    /// <summary>
    /// Called when the map's scene is destroyed. Ends subscriptions and timers, but does not use any objects of the scene.
    /// </summary>
    void Destroy();

    /// <summary>The player wants to go back one step.</summary>
    void Cancel();

    /// <summary>Whether touching a roof selects its building, and not the entity behind the roof.</summary>
    /// <param name="onCell">The entity on the touched cell, which a roof may hide.</param>
    bool PicksByPicture(ICityEntity? onCell);

    void HandleJustPressed(ICityEntity? entity, Vector2 position);

    void HandleJustReleased(ICityEntity? entity);

    /// <summary>Cleans up after a gesture, even if the finger was lifted over a button.</summary>
    void HandleInterrupted();

    /// <summary>Called repeatedly while the finger rests on the map.</summary>
    void HandleHeld(ICityEntity? entity, Vector2 position, float timeHeld);

    void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position);

    void SetCityViews(ICityMapView cityMapView, CityGrid cityGrid, Node uiContainer, CityTapholdSlider slider);

    void SetSelectionRestrictions(CityMapUserInteractionConstraints constraints);
}

/// <summary>The base class of the city map's modes, such as moving or selling buildings.</summary>
public abstract class AbstractCityMapInteraction<T1, T2> : SignalSubscriber, ICityMapInteraction
{
    private const float PANNING_CANCEL_DISTANCE = 1 / 30f;

    [Inject] private readonly ICityMapSizeModel mapSize = null!;

    private Vector2 pressedPosition, currentPosition;

    [field: Inject]
    protected ICityMapCameraController Camera { get; private set; } = null!;

    [field: Inject]
    protected CityChangeModeSignal.Trigger ChangeMode { get; private set; } = null!;

    protected ICityMapView MapView { get; private set; } = null!;

    protected CityGrid Grid { get; private set; } = null!;

    /// <summary>The parent node for the markers that a mode shows on the map.</summary>
    protected Node UiContainer { get; private set; } = null!;

    protected CityTapholdSlider Slider { get; private set; } = null!;

    protected CityMapUserInteractionConstraints Constraints { get; private set; } = CityMapUserInteractionConstraints.Default;

    protected ICityMapSizeModel MapSize => mapSize;

    protected Vector2 PointerPosition => currentPosition;

    /// <summary>Starts the mode. Lifting a finger that is already down does not count as a tap.</summary>
    public virtual void Enter(T1 first, T2 second) => pressedPosition = Vector2.Zero;

    public virtual void Exit() => UnsubscribeAll();

    public virtual void Destroy() => UnsubscribeAll();

    public virtual void Cancel() => ChangeMode.Fire(CityActionState.DEFAULT);

    public virtual bool PicksByPicture(ICityEntity? onCell) => false;

    public virtual void HandleJustPressed(ICityEntity? entity, Vector2 position) => pressedPosition = currentPosition = position;

    public virtual void HandleJustReleased(ICityEntity? entity) => HandleInterrupted();

    public virtual void HandleInterrupted()
    {
    }

    public virtual void HandleHeld(ICityEntity? entity, Vector2 position, float timeHeld) => currentPosition = position;

    public virtual void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position) => currentPosition = position;

    public void SetCityViews(ICityMapView cityMapView, CityGrid cityGrid, Node uiContainer, CityTapholdSlider slider)
    {
        MapView = cityMapView;
        Grid = cityGrid;
        UiContainer = uiContainer;
        Slider = slider;
    }

    public void SetSelectionRestrictions(CityMapUserInteractionConstraints constraints) => Constraints = constraints;

    /// <summary>Whether the finger has moved far enough for a drag, so that the gesture is not a tap or a long press.</summary>
    protected bool HasPanned() =>
        Vector2.Distance(pressedPosition, currentPosition) > Stage.Current.ScreenSize.Y * PANNING_CANCEL_DISTANCE;

    /// <summary>Whether the player may select the entity. For null, whether the player may deselect.</summary>
    protected bool IsAllowedToSelectEntity(ICityEntity? entity) => entity is null
        ? Constraints.AllowDeselection
        : Constraints.AllowSelection && (Constraints.RestrictSelectionToEntity ?? entity) == entity;

    /// <summary>The cell at a point of the screen. It is unset if the point lies outside the map.</summary>
    protected GridPosition CellAt(Vector2 position) =>
        CityGridProjectionHelper.GetGridPositionForMousePosition(position, Camera.GetDepthSortedCameras(), mapSize);
}
