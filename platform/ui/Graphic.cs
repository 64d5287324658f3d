using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>
/// A component that a canvas draws in the rectangle of its node, and that catches touches there. For shapes that take long to
/// draw, derive from <see cref="CachedGraphic"/>.
/// </summary>
public abstract class Graphic : Component
{
    /// <summary>The colour of a text or shape. The colours of a picture are multiplied by this colour.</summary>
    public Color Color
    {
        get;
        set
        {
            field = value;
            HasColor |= value.WithAlpha(1) != Color.White;
        }
    } = Color.White;

    /// <summary>
    /// Changes the colours, for example to grey; null leaves them alone. Several graphics may share a material.
    /// </summary>
    public Material? Material { get; set; }

    /// <summary>Whether the graphic catches touches. Its transparent parts then catch them too.</summary>
    public bool RaycastTarget { get; set; } = true;

    /// <summary>How far beyond its rectangle the graphic catches touches.</summary>
    public Edges RaycastMargin { get; set; }

    /// <summary>The canvas that draws the graphic, and whose ray caster finds the graphic when it is touched.</summary>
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

    /// <summary>Makes the graphic lighter (above 0) or darker (below 0), to show that a control is hovered or pressed.</summary>
    internal float Shade { get; set; }

    /// <summary>Whether the graphic has ever had a colour other than white.</summary>
    private protected bool HasColor { get; private set; }

    /// <summary>How far beyond its rectangle the graphic may draw.</summary>
    protected virtual float Bleed => 0;

    /// <summary>
    /// Whether a point hits the graphic. The point is in local coordinates: the origin is the pivot, and y grows upwards.
    /// </summary>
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

    /// <summary>
    /// Draws the graphic. Runs in every frame in which the graphic is visible, so it should not allocate memory. If this method
    /// throws an exception, the graphic is disabled.
    /// </summary>
    /// <param name="painter">
    /// Uses Skia's coordinates: the origin is the top left corner of the node's rectangle, and y grows downwards.
    /// </param>
    /// <param name="area">The node's rectangle in the painter's coordinates.</param>
    protected abstract void Draw(Painter painter, SKRect area);

    /// <summary>Marks the layout as outdated. To be called when the size that the graphic asks for has changed.</summary>
    protected void InvalidateLayout()
    {
        if (IsActiveAndEnabled)
            Layout.MarkDirty(Node);
    }

    protected override void OnEnable() => Layout.MarkDirty(Node);

    protected override void OnDisable() => Layout.MarkDirty(Node);
}
