namespace Tessary.Client.Engine.Input;

/// <summary>
/// Reports the player's gestures, such as drags and pinches. Positions are in pixels from the bottom left of the screen. The
/// argument isOverUI says whether a gesture belongs to the UI instead of the map.
/// </summary>
public interface IInputController
{
    /// <summary>Raised when a press begins. Arguments: position, isOverUI.</summary>
    event Action<Vector2, bool> OnJustPressed;

    /// <summary>
    /// Raised when a press ends, exactly once for every press. Arguments: position, isOverUI. After a pinch or an interrupted
    /// press (input was switched off, the window lost the focus), isOverUI is true, so that the release counts neither as a tap
    /// nor as a drop.
    /// </summary>
    event Action<Vector2, bool> OnJustReleased;

    /// <summary>
    /// Raised about ten times per second while the pointer is pressed and rests. Arguments: position, seconds since the press,
    /// isOverUI.
    /// </summary>
    event Action<Vector2, float, bool> OnHeld;

    /// <summary>
    /// Raised while the player drags. Arguments: previous position, position, the step between them, isOverUI. If the drag began
    /// on the map, isOverUI stays false when the pointer crosses the UI. isOverUI is also false if the drag began on a button
    /// that floats over the map, unless the button is draggable.
    /// </summary>
    event Action<Vector2, Vector2, Vector2, bool> OnPanning;

    /// <summary>
    /// Raised for a pinch with two fingers and for the mouse wheel. Arguments: zoom factor (below 1 zooms in), centre, isOverUI.
    /// </summary>
    event Action<float, Vector2, bool> OnPinching;

    /// <summary>Raised while the map glides on after a drag, with the distance in pixels for this frame.</summary>
    event Action<Vector2> OnInertialPanning;

    /// <summary>The number of touches in this frame, even while the gestures are switched off.</summary>
    int TouchCount { get; }

    TouchPoint GetTouch(int index);

    /// <summary>
    /// Switches the gestures off or on for one owner, from the next frame on. Gestures work only while no owner has switched them
    /// off.
    /// </summary>
    void SetActive(bool active, object owner);
}

/// <summary>
/// Recognises gestures from the touches and the mouse wheel. A press begins with the first finger that goes down, and ends when
/// the last finger is lifted.
/// </summary>
public sealed class PointerInputController : SceneObjectWithSignalSubscriber, IInputController
{
    private const float LONG_PRESS_BUFFER_TIME = 0.1f;
    private const float PAN_BUFFER_DISTANCE = 0.05f;

    private readonly HashSet<object> switchedOffBy = [];
    private readonly PanInertia inertia = new();
    private readonly WheelZoom wheel = new();
    private TouchManager touchManager = null!;
    private bool isActive = true, pressed, beganOverUi, dragsMap, hasPinched;
    private double longPressTime, lastLongPressTime;
    private Vector2 position;

    public event Action<Vector2, bool>? OnJustPressed;

    public event Action<Vector2, bool>? OnJustReleased;

    public event Action<Vector2, float, bool>? OnHeld;

    public event Action<Vector2, Vector2, Vector2, bool>? OnPanning;

    public event Action<float, Vector2, bool>? OnPinching;

    public event Action<Vector2>? OnInertialPanning;

    public int TouchCount => touchManager.TouchCount;

    private EventSystem Events => Stage.Get<EventSystem>();

    public TouchPoint GetTouch(int index) => touchManager.GetTouch(index);

    public void SetActive(bool active, object owner)
    {
        if (active)
            switchedOffBy.Remove(owner);
        else
            switchedOffBy.Add(owner);
    }

    protected override void OnUpdate()
    {
        if (!pressed && inertia.Coast(Time.Delta, Stage.ScreenSize.Y) is { } step)
            OnInertialPanning?.Invoke(step);
    }

    protected override void OnLateUpdate()
    {
        if (isActive)
        {
            HandleTouches();
            HandleWheel();
        }
        else
        {
            wheel.Stop();
            Abort();
        }

        isActive = switchedOffBy.Count == 0;
    }

    [Inject]
    private void Initialize(TouchManager touches, LogoutSignal logoutSignal)
    {
        touchManager = touches;
        Subscribe(logoutSignal, switchedOffBy.Clear);
    }

    private void HandleTouches()
    {
        if (TouchCount == 0)
        {
            if (pressed)
                Abort();
            return;
        }

        var touch = GetTouch(0);
        position = touch.Position;
        if (touch.Phase == TouchPhase.Began && !pressed)
            Press(touch);
        else if (pressed && TouchCount > 1)
            Pinch(touch, GetTouch(1));
        else if (pressed && touch.IsOver)
            Release(touch);
        else if (pressed)
            Move(touch);
    }

    private void Press(TouchPoint touch)
    {
        pressed = true;
        hasPinched = false;
        dragsMap = !IsPointerOverUIObject(touch);
        beganOverUi = !dragsMap || Events.Module.Pointer(touch.FingerId).IsMistaken;
        longPressTime = lastLongPressTime = Time.Elapsed;
        inertia.Stop();
        OnJustPressed?.Invoke(position, beganOverUi);
    }

    private void Move(TouchPoint touch)
    {
        inertia.Track(touch.Delta, Stage.Get<InputState>().MovementTime);
        if (Math.Abs(touch.Delta.X) > PAN_BUFFER_DISTANCE || Math.Abs(touch.Delta.Y) > PAN_BUFFER_DISTANCE)
        {
            dragsMap |= TryTakeOver(Events.Module.Pointer(touch.FingerId));
            OnPanning?.Invoke(position - touch.Delta, position, touch.Delta, !dragsMap);
        }
        else if (Time.Elapsed - lastLongPressTime > LONG_PRESS_BUFFER_TIME)
        {
            lastLongPressTime = Time.Elapsed;
            OnHeld?.Invoke(position, (float)(Time.Elapsed - longPressTime), beganOverUi || IsPointerOverUIObject(touch));
        }
    }

    private void Release(TouchPoint touch)
    {
        if (!dragsMap || touch.Phase == TouchPhase.Canceled)
        {
            Abort();
            return;
        }

        pressed = false;
        inertia.Release(Stage.ScreenSize.Y);
        OnJustReleased?.Invoke(position, hasPinched || beganOverUi || IsPointerOverUIObject(touch));
    }

    private bool TryTakeOver(PointerEvent pointer)
    {
        if (pointer.Dragged is not null || pointer.Pressed?.GetInParents<Canvas>()?.Mode != CanvasMode.World
            || Vector2.Distance(pointer.Position, pointer.PressPosition) < Events.DragThreshold)
            return false;
        pointer.EligibleForClick = false;
        return true;
    }

    private void Abort()
    {
        inertia.Stop();
        if (!pressed)
            return;
        pressed = false;
        OnJustReleased?.Invoke(position, true);
    }

    private void Pinch(TouchPoint first, TouchPoint second)
    {
        hasPinched = true;
        dragsMap &= second.Phase != TouchPhase.Began || !IsPointerOverUIObject(second);
        inertia.Stop();
        var center = (first.Position + second.Position) / 2;
        var step = (first.Delta + second.Delta) / 2;
        OnPanning?.Invoke(center - step, center, step, !dragsMap);
        var distance = Vector2.Distance(first.Position, second.Position);
        var lastDistance = Vector2.Distance(first.Position - first.Delta, second.Position - second.Delta);
        if (distance > 0 && lastDistance > 0)
            OnPinching?.Invoke(lastDistance / distance, center, !dragsMap);
    }

    private void HandleWheel()
    {
        // The wheel also zooms over labels and buttons that move with the map, but not over windows and other fixed UI.
        if (Stage.Get<InputState>() is { Wheel.Y: not 0, Hover: { } hover } input
            && Events.Raycast(hover)?.GetInParents<Canvas>()?.Mode != CanvasMode.Overlay)
            wheel.Turn(input.Wheel.Y, hover);
        if (wheel.Glide(Time.Delta) is { } factor)
            OnPinching?.Invoke(factor, wheel.Center, false);
    }

    // The second check alone would miss a button that has just hidden itself.
    private bool IsPointerOverUIObject(TouchPoint touch) =>
        Events.IsPointerOverUi(touch.FingerId) || Events.IsOverUi(touch.Position);
}
