using Tessary.Client.Engine.Input;

namespace Tessary.Client.Engine.Cameras;

/// <summary>A camera that zooms, flies to places of type <typeparamref name="T"/> and stays inside its map.</summary>
public interface IConstraintCameraController<in T> : ICameraController
{
    /// <summary>
    /// Whether the tutorial allows gestures. Gestures also need <see cref="ICameraController.IsInputAllowed"/>.
    /// </summary>
    bool IsInputDuringTutorialAllowed { get; set; }

    /// <summary>Sets the part of the world that the view must not leave, from the next camera movement on.</summary>
    void SetBounds(Rect bounds);

    void SetCameraEnabled(bool isEnabled);

    /// <summary>The camera's position and zoom, to return to later. Setting this property jumps to that view.</summary>
    (Vector2 Position, float Zoom) View { get; set; }

    /// <summary>Whether the camera is flying somewhere.</summary>
    bool IsAnimationRunning { get; }

    /// <summary>
    /// Flies to a position, and zooms to the map's starting zoom on the way. Ends an earlier flight. Gestures do nothing until
    /// the flight ends.
    /// </summary>
    void ZoomInToAnimated(T position, float? animationTime = null);

    /// <summary>Flies to a position and keeps the present zoom.</summary>
    void PanToAnimated(T position, float? animationTime = null);

    /// <summary>Zooms out as far as possible, without an animation.</summary>
    void ZoomOut();
}

/// <summary>
/// Moves all cameras of a map together. The zoom is their orthographic size, so a larger zoom shows more of the map. Without a
/// camera, the methods do nothing.
/// </summary>
public abstract class ConstraintCameraController<T> : PanningCameraController, IConstraintCameraController<T>
{
    // The first frames of a new map take long to draw, and a running animation would jump ahead by that time. The flight over a
    // new map therefore starts this many frames later.
    private const int FramesBeforeIntro = 3;

    private readonly Stage stage = Stage.Current;
    private readonly IInputController input;
    private readonly IScriptedPlay script;
    private readonly List<Camera> depthSortedCameras = [];
    private Camera[] targetCameras = [];
    private Rect? bounds;
    private Tween? flight;
    private float zoomBeforeResize, zoomAfterResize;

    protected ConstraintCameraController(
        IInputController input, MoveCityCameraSignal moveCamera, IScriptedPlay script) : base(input)
    {
        this.input = input;
        this.script = script;
        input.OnPinching += OnPinching;
        stage.ScreenSizeChanged += StayInBounds;
        Subscribe(moveCamera, OnMoveCamera);
    }

    public bool IsInputDuringTutorialAllowed { get; set; } = true;

    public bool IsAnimationRunning => flight is { IsPlaying: true };

    /// <summary>
    /// The centre of the view. A position too close to the map's edge is moved inwards, so that the view stays inside the map.
    /// </summary>
    public Vector2 ConstrainedCameraPosition
    {
        get => GetCamera()?.Node.Position ?? Vector2.Zero;
        set => Show(value, Zoom);
    }

    public (Vector2 Position, float Zoom) View
    {
        get => (ConstrainedCameraPosition, Zoom);
        set
        {
            flight?.Kill();
            Show(value.Position, value.Zoom);
        }
    }

    protected virtual float ZoomStart => 4.5f;

    protected virtual float ZoomClosest => 3;

    protected abstract float ZoomFarthest { get; }

    protected virtual float ZoomAnimationDurationSeconds => 0.8f;

    /// <summary>
    /// The zoom changes by this factor when a <see cref="MoveCityCameraSignal"/> moves the camera, except during the tutorial.
    /// Below 1 zooms in.
    /// </summary>
    protected virtual float FocusCameraZoomByFactor => 0.95f;

    protected float Zoom => GetCamera()?.OrthographicSize ?? ZoomStart;

    // How far the camera can zoom out: to `ZoomFarthest`, or only until the view is as wide as the map.
    private float Farthest => bounds is { } area && GetCamera() is { Aspect: > 0 and < float.PositiveInfinity and var aspect }
        ? Math.Min(ZoomFarthest, area.Width / aspect / 2) : ZoomFarthest;

    public override Camera? GetCamera() => targetCameras is [var first, ..] ? first.OrNull() : null;

    public IReadOnlyList<Camera> GetDepthSortedCameras() => depthSortedCameras;

    public override void SetCamera(Camera camera) => SetCameras(camera);

    public void SetCameras(params Camera[] cameras)
    {
        if (cameras.Length == 0)
            return;
        flight?.Kill();
        targetCameras = cameras;
        UpdateSortedCameras();
        ModifyCameras(ZoomStart, static (camera, zoom) => camera.OrthographicSize = zoom);
    }

    public virtual void SetBounds(Rect bounds) => this.bounds = bounds;

    public void SetCameraEnabled(bool isEnabled)
    {
        if (!isEnabled)
            flight?.Kill();
        ModifyCameras(isEnabled, static (camera, enabled) => camera.Enabled = enabled);
    }

    public void ZoomOut() => Show(ConstrainedCameraPosition, ZoomFarthest);

    public void ZoomInToAnimated(T position, float? animationTime = null) =>
        ChangePositionAndZoomAnimated(GetTargetPosition(position), ZoomStart, animationTime ?? ZoomAnimationDurationSeconds);

    public void PanToAnimated(T position, float? animationTime = null) =>
        ChangePositionAndZoomAnimated(GetTargetPosition(position), Zoom, animationTime ?? ZoomAnimationDurationSeconds);

    public override void Dispose()
    {
        input.OnPinching -= OnPinching;
        stage.ScreenSizeChanged -= StayInBounds;
        base.Dispose();
    }

    protected abstract Vector2 GetTargetPosition(T position);

    protected override bool ShouldProcessEvent() =>
        base.ShouldProcessEvent() && IsInputDuringTutorialAllowed && !IsAnimationRunning;

    protected override void MoveCamera(Vector2 distance) => ConstrainedCameraPosition += distance;

    /// <summary>Shows the map from the farthest zoom, and then flies to a position.</summary>
    protected void FlyInFromAfar(T position)
    {
        flight?.Kill();
        ZoomOut();
        FlyAfter(FramesBeforeIntro, position);
    }

    protected void ChangePositionAndZoomAnimated(Vector2 targetPosition, float targetZoom, float timeInSeconds)
    {
        flight?.Kill();
        if (GetCamera() is not { } camera)
            return;
        var position = ConstrainedCameraPosition;
        var zoom = Zoom;
        if (timeInSeconds > 0)
            flight = Tween.Over(timeInSeconds, Step).For(camera);
        else
            Step(1);

        void Step(float t) => Show(Vector2.Lerp(position, targetPosition, t), float.Lerp(zoom, targetZoom, t));
    }

    private void FlyAfter(int frames, T position)
    {
        if (frames == 0)
            ZoomInToAnimated(position);
        else
            flight = Tween.After(0, () => FlyAfter(frames - 1, position));
    }

    private void OnMoveCamera(Vector2 position, float timeInSeconds)
    {
        var zoom = script.IsActive ? Zoom : Math.Max(ZoomClosest, Zoom * FocusCameraZoomByFactor);
        ChangePositionAndZoomAnimated(position, zoom, timeInSeconds);
    }

    private void OnPinching(float distanceFactor, Vector2 positionCenter, bool isOverUI)
    {
        if (isOverUI || !ShouldProcessEvent())
            return;
        var zoom = Math.Min(Math.Max(Zoom * distanceFactor, ZoomClosest), Farthest);
        var pivot = GetCamera()!.ScreenToWorld(positionCenter);
        Show(Vector2.Lerp(pivot, ConstrainedCameraPosition, zoom / Zoom), zoom);
    }

    // In a wider window, the view may have to zoom in to stay inside the map. When the window becomes narrower again, the earlier
    // zoom returns, unless the zoom was changed in between.
    private void StayInBounds()
    {
        if (Zoom != zoomAfterResize)
            zoomBeforeResize = Zoom;
        Show(ConstrainedCameraPosition, zoomBeforeResize);
        zoomAfterResize = Zoom;
    }

    private void Show(Vector2 position, float zoom)
    {
        if (GetCamera() is not { } leader)
            return;
        zoom = Math.Min(zoom, Farthest);
        if (bounds is { } area && float.IsFinite(leader.Aspect))
        {
            // A view taller than the map starts at the map's bottom edge. `Vector2.Clamp` would align it with the top edge.
            var half = new Vector2(leader.Aspect * zoom, zoom);
            position = Vector2.Max(Vector2.Min(position, area.Max - half), area.Min + half);
        }

        ModifyCameras((position, zoom), static (camera, view) =>
        {
            camera.Node.Position = view.position;
            camera.OrthographicSize = view.zoom;
        });
    }

    private void ModifyCameras<TValue>(TValue value, Action<Camera, TValue> cameraAction)
    {
        foreach (var camera in targetCameras)
        {
            if (camera.IsAlive())
                cameraAction(camera, value);
        }
    }

    private void UpdateSortedCameras()
    {
        depthSortedCameras.Clear();
        depthSortedCameras.AddRange(targetCameras);
        depthSortedCameras.Sort(CompareDepths);
    }

    private static int CompareDepths(Camera a, Camera b)
    {
        var difference = a.Depth - b.Depth;
        if (!float.IsInteger(difference))
        {
            ErrorTracking.RecordException(
                "UnexpectedCameraDepthValuesException",
                "Camera depths have float values which is not respected by City Map Interaction."
                + $"Entity selection might have errors.\n{a.Node.Name}: {a.Depth}\n{b.Node.Name}: {b.Depth}");
        }

        return (int)difference;
    }
}
