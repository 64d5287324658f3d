namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// Scrolls its content inside a viewport, which is the content's parent node. The viewport cuts off the content at its edges.
/// Content that is smaller than the viewport is aligned by its pivot: with (0, 1), it stays at the top left.
/// </summary>
public partial class ScrollView : Component
{
    /// <summary>The view counts as scrolled to the bottom if less than this many units are missing.</summary>
    private const float BottomZone = 40;

    private (Vector2 Position, Vector2 Content, Vector2 View) announced;

    /// <summary>
    /// Raised with <see cref="NormalizedPosition"/> when the content has moved, or when the size of the content or viewport has
    /// changed.
    /// </summary>
    public event Action<Vector2>? ValueChanged;

    [Wired]
    public Node Content { get; set; } = null!;

    /// <summary>The content's parent.</summary>
    public Node Viewport => Content.Parent!;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>
    /// The width in units over which the content fades out at an edge of the viewport, if more content lies beyond that edge.
    /// </summary>
    public float EdgeFade { get; set; }

    /// <summary>A scrollbar that shows and changes the position. It is hidden while there is nothing to scroll.</summary>
    public Scrollbar? HorizontalScrollbar
    {
        get;
        set
        {
            field?.ValueChanged -= OnHorizontalBar;
            (field = value)?.ValueChanged += OnHorizontalBar;
        }
    }

    /// <inheritdoc cref="HorizontalScrollbar"/>
    public Scrollbar? VerticalScrollbar
    {
        get;
        set
        {
            field?.ValueChanged -= OnVerticalBar;
            (field = value)?.ValueChanged += OnVerticalBar;
        }
    }

    /// <summary>
    /// How far the view is scrolled: x from 0 at the left end to 1 at the right end, y from 0 at the bottom to 1 at the top.
    /// Outdated layouts are updated before this is read or set.
    /// </summary>
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalNormalizedPosition, VerticalNormalizedPosition);
        set => (HorizontalNormalizedPosition, VerticalNormalizedPosition) = (value.X, value.Y);
    }

    /// <inheritdoc cref="NormalizedPosition"/>
    public float HorizontalNormalizedPosition
    {
        get => PositionAlong(Axis.Horizontal);
        set => ScrollTo(Axis.Horizontal, value);
    }

    /// <inheritdoc cref="NormalizedPosition"/>
    public float VerticalNormalizedPosition
    {
        get => PositionAlong(Axis.Vertical);
        set => ScrollTo(Axis.Vertical, value);
    }

    /// <summary>Whether the view is scrolled to the bottom, or nearly. Outdated layouts are updated first.</summary>
    public bool IsAtBottom
    {
        get
        {
            Layout.Flush(Stage);
            return Offset.Y < BottomZone;
        }
    }

    private Vector2 ContentSize => Content.Size * Content.LocalScale;

    /// <summary>How far the content can move.</summary>
    private Vector2 Range => Vector2.Max(ContentSize - Viewport.Size, Vector2.Zero);

    /// <summary>
    /// How far the view is scrolled from the lower left corner of the content. Below 0 or above <c>Range</c>, the content is
    /// pulled beyond its ends.
    /// </summary>
    private Vector2 Offset
    {
        get => Viewport.Rect.Min - Content.LocalPosition + Vector2.Max(ContentSize, Viewport.Size) * Content.Pivot;
        set => Content.AnchoredPosition += Offset - value;
    }

    /// <summary>
    /// Scrolls just far enough to show the whole node, without animation. The node must lie in the content. The scrollbars are
    /// updated immediately, so the caller may disable the scroll view right afterwards.
    /// </summary>
    public void Reveal(Node node)
    {
        Layout.Flush(Stage);
        StopMovement();
        var (min, max) = (Viewport.ToLocal(node.WorldRect.Min), Viewport.ToLocal(node.WorldRect.Max));
        var way = Vector2.Min(min - Viewport.Rect.Min, Vector2.Zero) + Vector2.Max(max - Viewport.Rect.Max, Vector2.Zero);
        Move(Vector2.Clamp(Offset + way, Vector2.Zero, Range));
        Announce();
    }

    protected override void OnWake()
    {
        if (Content is null)
            return;
        Viewport.GetOrAdd<Mask>();
        if (Viewport.Get<Graphic>() is null)
            Viewport.Add<TouchArea>();
    }

    protected override void OnDisable()
    {
        dragging = null;
        StopMovement();
    }

    protected override void OnLateUpdate()
    {
        if (!Content.IsAlive())
            return;
        Layout.Flush(Stage);
        Advance(Time.Delta);
        Announce();
    }

    private void Announce()
    {
        var state = (Content.AnchoredPosition, ContentSize, Viewport.Size);
        if (state == announced)
            return;
        announced = state;
        ShowOn(HorizontalScrollbar, Axis.Horizontal);
        ShowOn(VerticalScrollbar, Axis.Vertical);
        if (EdgeFade > 0)
            FadeEdges();
        ValueChanged?.Invoke(NormalizedPosition);
    }

    private void FadeEdges()
    {
        var (before, after) = (Offset, Range - Offset);
        var mask = Viewport.Require<Mask>();
        mask.FadeWidth = EdgeFade;
        mask.Fade = new Edges(Hidden(before.X), Hidden(after.Y), Hidden(after.X), Hidden(before.Y));

        float Hidden(float length) => Math.Clamp(length / EdgeFade, 0, 1);
    }

    private void OnHorizontalBar(float value) => ScrollTo(Axis.Horizontal, value);

    private void OnVerticalBar(float value) => ScrollTo(Axis.Vertical, value);

    private void ShowOn(Scrollbar? bar, Axis axis)
    {
        bar?.Node.SetActive(Range.Along(axis) > 0.5f);
        bar?.Show(PositionAlong(axis), Viewport.Size.Along(axis) / Math.Max(ContentSize.Along(axis), 1));
    }

    private float PositionAlong(Axis axis)
    {
        Layout.Flush(Stage);
        return Range.Along(axis) > 0 ? Offset.Along(axis) / Range.Along(axis) : axis == Axis.Horizontal ? 0 : 1;
    }

    private void ScrollTo(Axis axis, float position)
    {
        Layout.Flush(Stage);
        Velocity = Velocity.With(axis, 0);
        wheelWay = Vector2.Zero;
        Offset = Offset.With(axis, position * Range.Along(axis));
    }
}
