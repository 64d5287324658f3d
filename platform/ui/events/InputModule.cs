namespace Tessary.Platform.Ui.Events;

/// <summary>
/// Turns touches and the mouse into calls of handler interfaces such as <see cref="IPointerClickHandler"/>. An event goes to the
/// topmost graphic under the pointer, or else to its nearest ancestor with a handler for the event. An element that appeared
/// under the pointer a moment ago can be dragged but not clicked, because the user may not have seen it yet. To replace the
/// default module, add a subclass to any node.
/// </summary>
public class InputModule : Component
{
    private const double ClickInterval = 0.3;

    private readonly PointerEvent[] pointers = [.. Enumerable.Range(0, InputState.MaxTouches).Select(id => new PointerEvent(id))];

    /// <summary>If this is false, only the oldest touch can press anything.</summary>
    public bool IsMultitouchEnabled { get; set; } = true;

    private EventSystem Events => Stage.Get<EventSystem>();

    /// <summary>The state of a finger. Finger 0 is also the mouse.</summary>
    public PointerEvent Pointer(int fingerId) => pointers[fingerId];

    internal void Forget() => Array.ForEach(pointers, static pointer => pointer.Sight.Forget());

    internal void CancelAll()
    {
        foreach (var pointer in pointers)
        {
            Release(pointer, canceled: true);
            Enter(pointer, pointer.Hit = null);
        }
    }

    /// <summary>Handles the input of a frame.</summary>
    protected internal virtual void Process()
    {
        var input = Stage.Get<InputState>();
        Handlers.Call(Events.Selected, input, static (control, input) => control.OnKeys(input));
        for (var finger = 1; finger < pointers.Length; finger++)
            pointers[finger].Hit = null;
        var touches = input.Touches;
        var mouseIsFree = true;
        for (var i = 0; i < touches.Length; i++)
        {
            var touch = touches[i];
            var pointer = pointers[touch.FingerId];
            mouseIsFree &= touch.FingerId != 0;
            if (!pointer.IsDown && (touch.Phase != TouchPhase.Began || (i > 0 && !IsMultitouchEnabled)))
                continue;
            MoveTo(pointer, touch.Position);
            if (touch.Phase == TouchPhase.Began)
                Press(pointer);
            else if (touch.IsOver)
                Release(pointer, touch.Phase == TouchPhase.Canceled);
            else
                Drag(pointer);
            if (touch.IsOver && (touch.FingerId != 0 || input.Hover is null))
                Enter(pointer, null);
        }

        var mouse = pointers[0];
        if (mouseIsFree && input.Hover is { } hover)
            MoveTo(mouse, hover);
        else if (mouseIsFree)
            Enter(mouse, mouse.Hit = null);
        mouse.ScrollDelta = input.Wheel;
        if (input.Wheel != default)
            Handlers.Send<IScrollHandler>(Handlers.Find<IScrollHandler>(mouse.Hit), mouse, static (h, p) => h.OnScroll(p));
    }

    /// <summary>
    /// Called after the handlers of a press. <see cref="PointerEvent.Pressed"/> is the node that took the press, or null.
    /// </summary>
    protected virtual void OnPressed(PointerEvent pointer) { }

    /// <summary>A subclass that overrides this method must call the base method.</summary>
    protected override void OnEnable() => Events.Use(this);

    /// <inheritdoc cref="OnEnable"/>
    protected override void OnDisable()
    {
        if (Events.Module == this)
            Events.Use(null);
    }

    private static void Enter(PointerEvent pointer, Node? hit)
    {
        var entered = pointer.Entered;
        for (var i = 0; i < entered.Count;)
        {
            var node = entered[i];
            if (hit is not null && hit.IsInside(node))
            {
                i++;
                continue;
            }

            entered.RemoveAt(i);
            Handlers.Send<IPointerExitHandler>(node, pointer, static (h, p) => h.OnPointerExit(p));
        }

        for (var node = hit; node is not null; node = node.Parent)
        {
            if (entered.Contains(node))
                continue;
            entered.Add(node);
            Handlers.Send<IPointerEnterHandler>(node, pointer, static (h, p) => h.OnPointerEnter(p));
        }
    }

    private static void Release(PointerEvent pointer, bool canceled)
    {
        if (!pointer.IsDown)
            return;

        // A cancelled drag ends over nothing. Otherwise, the dragged element would be dropped where the pointer happens to be.
        if (canceled && pointer.IsDragging)
            Enter(pointer, pointer.Hit = null);
        pointer.IsDown = false;
        Handlers.Send<IPointerUpHandler>(pointer.Pressed, pointer, static (h, p) => h.OnPointerUp(p));
        var clicked = Handlers.Find<IPointerClickHandler>(pointer.Hit);
        if (!canceled && pointer.EligibleForClick && pointer.Sight.IsClear && clicked is not null && clicked == pointer.Clickable)
            Handlers.Send<IPointerClickHandler>(clicked, pointer, static (h, p) => h.OnPointerClick(p));
        else if (!canceled && pointer.IsDragging)
            Handlers.Send<IDropHandler>(Handlers.Find<IDropHandler>(pointer.Hit), pointer, static (h, p) => h.OnDrop(p));
        if (pointer.IsDragging)
            Handlers.Send<IEndDragHandler>(pointer.Dragged, pointer, static (h, p) => h.OnEndDrag(p));
        pointer.Pressed = null;
        pointer.Clickable = null;
        pointer.Dragged = null;
        pointer.IsDragging = false;
        pointer.EligibleForClick = false;
    }

    private void MoveTo(PointerEvent pointer, Vector2 position)
    {
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        pointer.Hit = Events.Raycast(position);
        pointer.Sight.Look(pointer, Events, Stage.Get<InputState>(), Time);
        Enter(pointer, pointer.Hit);
    }

    private void Press(PointerEvent pointer)
    {
        pointer.IsMistaken = !pointer.Sight.IsClear;
        var hit = pointer.IsMistaken ? null : pointer.Hit;
        pointer.IsDown = true;
        pointer.EligibleForClick = true;
        pointer.UsesDragThreshold = true;
        pointer.Delta = Vector2.Zero;
        pointer.PressPosition = pointer.Position;
        if (!pointer.IsMistaken && Events.Selected is { } selected && hit?.IsInside(selected.Node) != true)
            Events.Selected = null;
        pointer.Clickable = Handlers.Find<IPointerClickHandler>(hit);
        var pressed = pointer.Pressed = Handlers.Find<IPointerDownHandler>(hit) ?? pointer.Clickable;
        var repeats = pressed == pointer.LastPress.Target && Time.Real - pointer.LastPress.Time < ClickInterval;
        pointer.ClickCount = repeats ? pointer.ClickCount + 1 : 1;
        pointer.LastPress = (pressed, Time.Real);
        Handlers.Send<IPointerDownHandler>(pressed, pointer, static (h, p) => h.OnPointerDown(p));
        pointer.Dragged = Handlers.Find<IDragHandler>(pointer.Hit);
        Handlers.Send<IPotentialDragHandler>(pointer.Dragged, pointer, static (h, p) => h.OnPotentialDrag(p));
        OnPressed(pointer);
    }

    private void Drag(PointerEvent pointer)
    {
        if (pointer.Dragged is null || pointer.Delta == Vector2.Zero)
            return;
        if (!pointer.IsDragging)
        {
            if (pointer.UsesDragThreshold && Vector2.Distance(pointer.Position, pointer.PressPosition) < Events.DragThreshold)
                return;
            pointer.IsDragging = true;
            Handlers.Send<IBeginDragHandler>(pointer.Dragged, pointer, static (h, p) => h.OnBeginDrag(p));
        }

        if (pointer.Pressed != pointer.Dragged)
        {
            Handlers.Send<IPointerUpHandler>(pointer.Pressed, pointer, static (h, p) => h.OnPointerUp(p));
            pointer.Pressed = null;
            pointer.EligibleForClick = false;
        }

        Handlers.Send<IDragHandler>(pointer.Dragged, pointer, static (h, p) => h.OnDrag(p));
    }
}
