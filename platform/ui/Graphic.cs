using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>
/// Something a canvas draws in its node's rectangle, and that catches touches there. For shapes that take more than a stroke
/// or two, derive from <see cref="CachedGraphic"/>.
/// </summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplies a picture's colours; is the colour of a text.</summary>
    public Color Color
    {
        get;
        set
        {
            field = value;
            HasColor |= value.WithAlpha(1) != Color.White;
        }
    } = Color.White;

    /// <summary>Changes the colours; null leaves them alone. Graphics may share a material.</summary>
    public Material? Material { get; set; }

    /// <summary>Whether it catches touches; it does so however transparent it is.</summary>
    public bool RaycastTarget { get; set; } = true;

    /// <summary>How far beyond its rectangle it catches touches.</summary>
    public Edges RaycastMargin { get; set; }

    /// <summary>The canvas that draws it and whose ray caster finds it.</summary>
    public Canvas? Canvas
    {
        get
        {
            var canvas = Node.GetInParents<Canvas>();
            while (canvas is { SortsItself: false })
                canvas = canvas.Node.Parent!.GetInParents<Canvas>();
            return canvas;
        }
    }

    /// <summary>A control's feedback: lighter above zero, darker below.</summary>
    internal float Shade { get; set; }

    /// <summary>Whether it was ever given a colour other than white.</summary>
    private protected bool HasColor { get; private set; }

    /// <summary>How far beyond its rectangle it may draw.</summary>
    protected virtual float Bleed => 0;

    /// <summary>Whether a point in local coordinates, with y upwards from the pivot, hits the graphic.</summary>
    public virtual bool Contains(Vector2 localPoint) => Rect.FromMinMax(
        Node.Rect.Min - new Vector2(RaycastMargin.Left, RaycastMargin.Bottom),
        Node.Rect.Max + new Vector2(RaycastMargin.Right, RaycastMargin.Top)).Contains(localPoint);

    internal void Render(Painter painter, float alpha, bool snaps)
    {
        try
        {
            var rect = Node.Rect;
            var toWorld = new Matrix3x2(1, 0, 0, -1, rect.XMin, rect.YMax) * Node.LocalToWorld;
            var size = Vector2.Max(rect.Size, Vector2.Zero);
            if (Color.A <= 0 || !painter.Enter(toWorld, new Rect(Vector2.Zero, size), Bleed))
                return;
            painter.Snaps = snaps;
            painter.SetLook(Material, alpha, Shade);
            Draw(painter, SKRect.Create(size.X, size.Y));
        }
        catch (Exception exception)
        {
            painter.Recover(this, exception);
        }
    }

    /// <summary>Runs in every frame in which it can be seen: allocate nothing. One that throws is disabled.</summary>
    /// <param name="painter">Set up as Skia likes it: the origin is the top left corner, y grows downwards.</param>
    /// <param name="area">The node's rectangle in that space.</param>
    protected abstract void Draw(Painter painter, SKRect area);

    /// <summary>Has the layout around it done again, because the size it asks for has changed.</summary>
    protected void InvalidateLayout()
    {
        if (IsActiveAndEnabled)
            Layout.MarkDirty(Node);
    }

    protected override void OnEnable() => Layout.MarkDirty(Node);

    protected override void OnDisable() => Layout.MarkDirty(Node);
}
