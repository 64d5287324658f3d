namespace Tessary.Platform.Ui.Events;

/// <summary>
/// The stage's service that passes touches, the mouse and keys to the UI. It runs before the updates of a frame.
/// </summary>
public sealed class EventSystem
{
    private readonly Stage stage = Stage.Current;
    private readonly List<GraphicRaycaster> raycasters = [];
    private readonly InputModule plain;
    private Selectable? selected;

    public EventSystem()
    {
        plain = new InputModule { Stage = stage };
        Module = plain;
        // Creates the input state now. If it were created during the first frame, it would miss the input of that frame.
        stage.Get<InputState>();
        stage.On(FramePhase.Events, Process);
    }

    /// <summary>While this is false, all presses are cancelled and the UI ignores the user.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>The input module that was enabled last. A default module if there is none or it was disabled.</summary>
    public InputModule Module { get; private set; }

    /// <summary>How many pixels a press must move to become a drag.</summary>
    public float DragThreshold { get; set; } = 10;

    /// <summary>The control that has the keyboard focus. A press anywhere else takes the focus away.</summary>
    public Selectable? Selected
    {
        get => selected;
        set
        {
            if (selected == value)
                return;
            var old = selected;
            selected = value;
            Handlers.Call(old, this, static (control, _) => control.OnDeselect());
            if (selected == value)
                Handlers.Call(value, this, static (control, _) => control.OnSelect());
        }
    }

    /// <summary>Returns the node of the topmost graphic that catches touches at a screen pixel. Searches all canvases.</summary>
    public Node? Raycast(Vector2 screenPoint)
    {
        (Node? Hit, Canvas? Canvas) best = default;
        for (var i = 0; i < raycasters.Count; i++)
        {
            if (raycasters[i].Canvas is { SortsItself: true, IsShown: true } canvas
                && (best.Canvas is null || Height(canvas).CompareTo(Height(best.Canvas)) > 0)
                && raycasters[i].Raycast(screenPoint) is { } hit)
                best = (hit, canvas);
        }

        return best.Hit;
    }

    /// <summary>Whether a graphic catches touches at a screen pixel.</summary>
    public bool IsOverUi(Vector2 screenPoint) => Raycast(screenPoint) is not null;

    /// <summary>Whether a finger was over a graphic at the beginning of this frame. Finger 0 is also the mouse.</summary>
    public bool IsPointerOverUi(int fingerId = 0) => Module.Pointer(fingerId).Hit is not null;

    /// <summary>
    /// Call this after a press whose effect must not be repeated by accident, for example by a double-click. Further clicks at
    /// the same place are ignored until the user has had time to see the effect.
    /// </summary>
    public void IgnoreRepeatedClicks() => Module.Forget();

    internal void Add(GraphicRaycaster raycaster) => raycasters.Add(raycaster);

    internal void Remove(GraphicRaycaster raycaster) => raycasters.Remove(raycaster);

    internal void Use(InputModule? module)
    {
        Module.CancelAll();
        Module = module ?? plain;
    }

    private static (bool, int, int, float, long) Height(Canvas canvas) => (
        canvas.Mode == CanvasMode.Overlay, canvas.Stage.Get<Renderer>().RankOf(canvas.SortingLayer), canvas.SortingOrder,
        -canvas.Node.Depth, canvas.SortKey.Age);

    private void Process()
    {
        if (Enabled)
            Module.Process();
        else
            Module.CancelAll();
    }
}
