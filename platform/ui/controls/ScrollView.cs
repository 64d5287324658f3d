namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// Moves its content within the content's parent, the viewport, which it makes clip and catch touches. Content scrolled down
/// sits at a positive y, content scrolled rightwards at a negative x. Content smaller than the viewport rests where its pivot
/// says.
/// </summary>
public partial class ScrollView : Component
{
    private (Vector2 Position, Vector2 Content, Vector2 View) announced;

    /// <summary>
    /// Raised with <see cref="NormalizedPosition"/> in the late update after the content has moved or a size has changed, or by
    /// <see cref="Reveal"/>.
    /// </summary>
    public event Action<Vector2>? ValueChanged;

    [Wired]
    public Node Content { get; set; } = null!;

    /// <summary>The content's parent.</summary>
    public Node Viewport => Content.Parent!;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Over how many units the content fades towards an edge beyond which there is more of it.</summary>
    public float EdgeFade { get; set; }

    /// <summary>Kept in step, and switched off while there is nothing to scroll.</summary>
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
    /// X runs from 0 at the left end to 1, y from 0 at the bottom to 1 at the top. Layout that is due runs first.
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

    private Vector2 ContentSize => Content.Size * Content.LocalScale;

    /// <summary>How far the content can move.</summary>
    private Vector2 Range => Vector2.Max(ContentSize - Viewport.Size, Vector2.Zero);

    /// <summary>How far the content has moved from its left and bottom ends; within the range while at rest.</summary>
    private Vector2 Offset
    {
        get => Viewport.Rect.Min - Content.LocalPosition + Vector2.Max(ContentSize, Viewport.Size) * Content.Pivot;
        set => Content.AnchoredPosition += Offset - value;
    }

    /// <summary>
    /// Jumps just far enough to show a node of the content whole. The scrollbars follow at once, so that the view may then be
    /// switched off.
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
