namespace Tessary.Platform.Ui;

/// <summary>
/// Draws the graphics on and below its node, in the order of the tree. Overlay canvases of all scenes are sorted together by
/// their sorting order. A disabled canvas draws nothing and takes no touches, but the components below it keep running.
/// </summary>
public sealed class Canvas : SortedComponent
{
    private (Placement Placement, Vector2 Scale)? beforeFitting;
    private float? scaleFactor;
    private bool? overrideSorting;

    /// <summary>A canvas inside another canvas always has the mode of the outer one.</summary>
    public CanvasMode Mode
    {
        get => Outer?.Mode ?? field;
        set
        {
            field = value;
            Refit();
        }
    }

    /// <summary>
    /// The camera that converts touches on a world canvas to world coordinates. If null, the main camera is used.
    /// </summary>
    public Camera? Camera { get; set; }

    /// <summary>
    /// Whether a canvas inside another one is sorted by its own sorting order, like a separate canvas. Such a canvas is not cut
    /// off by outer masks, and needs its own <see cref="GraphicRaycaster"/>. By default, true if the sorting order is not 0.
    /// </summary>
    public bool OverrideSorting
    {
        get => overrideSorting ?? SortingOrder != 0;
        set => overrideSorting = value;
    }

    /// <summary>
    /// An overlay canvas is scaled so that an area of this size, in units, just fits on the screen. Ignored if a
    /// <see cref="ScaleFactor"/> is set.
    /// </summary>
    public Vector2 ReferenceResolution
    {
        get;
        set
        {
            field = value;
            Refit();
        }
    } = new(1920, 1080);

    /// <summary>The number of screen pixels per unit of an overlay canvas.</summary>
    public float ScaleFactor
    {
        get => Outer?.ScaleFactor ?? scaleFactor
            ?? Math.Min(Stage.ScreenSize.X / ReferenceResolution.X, Stage.ScreenSize.Y / ReferenceResolution.Y);
        set
        {
            scaleFactor = value;
            Refit();
        }
    }

    /// <summary>
    /// Whether an overlay canvas moves its pictures to whole pixels, which keeps them sharp. Rotated pictures are not moved.
    /// </summary>
    public bool PixelPerfect { get; set; } = true;

    /// <summary>
    /// Whether the canvas adds a <see cref="GraphicRaycaster"/> to its node on waking, so that it takes touches.
    /// </summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>The outermost canvas around this one, or this canvas itself.</summary>
    public Canvas Root => Outer?.Root ?? this;

    internal bool SortsItself => OverrideSorting || Outer is null;

    internal bool IsShown => IsActiveAndEnabled && (Outer?.IsShown ?? true);

    private Canvas? Outer => Node?.Parent?.GetInParents<Canvas>();

    private Camera? EventCamera => Mode == CanvasMode.World ? Root.Camera.OrNull() ?? Stage.Get<Renderer>().MainCamera : null;

    /// <summary>Converts a screen pixel to world coordinates. On an overlay canvas, the two are the same.</summary>
    public Vector2 ScreenToWorld(Vector2 point) => EventCamera?.ScreenToWorld(point) ?? point;

    /// <summary>Converts world coordinates to a screen pixel. On an overlay canvas, the two are the same.</summary>
    public Vector2 WorldToScreen(Vector2 point) => EventCamera?.WorldToScreen(point) ?? point;

    internal override void Render(Painter painter, Camera? camera)
    {
        if (!SortsItself || !IsShown || camera?.Shows(Node) == false)
            return;
        // Rounds the scale of a world canvas up to a power of two, so that cached pictures stay useful while the camera zooms.
        painter.RestingScale = camera is null
            ? ScaleFactor
            : Math.Clamp(
                MathF.Pow(2, MathF.Ceiling(MathF.Log2(camera.PixelsPerUnit * Math.Abs(Root.Node.WorldScale.Y)))), 0.25f, 4);
        new CanvasDrawing(this, painter, camera is null && PixelPerfect).Draw(Node, CanvasGroup.AlphaOf(Node.Parent));
    }

    private protected override DrawOrder? FindOrder() =>
        Mode == CanvasMode.Overlay ? Stage.Get<Renderer>().Overlays : base.FindOrder();

    protected override void OnWake()
    {
        Stage.ScreenSizeChanged += Refit;
        if (TakesTouches)
            Node.GetOrAdd<GraphicRaycaster>();
        Refit();
    }

    protected override void OnEnable() => Refit();

    protected override void OnParentChanged() => Refit();

    protected override void OnDestroy() => Stage.ScreenSizeChanged -= Refit;

    private void Refit()
    {
        if (Node is not { IsActiveInHierarchy: true })
            return;
        Refile();
        if (Outer is null && Mode == CanvasMode.Overlay)
        {
            var scale = Math.Max(ScaleFactor, 0.01f);
            beforeFitting ??= (Node.Placement, Node.LocalScale);
            Node.LocalScale = new Vector2(scale);
            Node.Placement = Placement.Centered(Stage.ScreenSize / scale);
            Node.Position = Stage.ScreenSize / 2;
        }
        else if (beforeFitting is { } before)
        {
            beforeFitting = null;
            (Node.Placement, Node.LocalScale) = before;
        }
    }
}
