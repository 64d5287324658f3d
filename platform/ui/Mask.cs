using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>
/// Hides the parts of its node's children that lie outside the node's rectangle. The hidden parts take no touches.
/// </summary>
public sealed class Mask : Component
{
    private (Rect Area, float Width) shaded;
    private SKShader[] shades = [];

    /// <summary>Moves the edges of the mask inwards.</summary>
    public Edges Padding { get; set; }

    /// <summary>The radius of the mask's rounded corners.</summary>
    public float CornerRadius { get; set; }

    /// <summary>
    /// A picture that is stretched over the rectangle. The children are visible only where the picture is opaque. This makes
    /// drawing slower.
    /// </summary>
    public Sprite? Shape { get; set; }

    /// <summary>
    /// How strongly the children fade out towards each edge, from 0 to 1. The fading strip at an edge is <see cref="FadeWidth"/>
    /// wide. Fading makes drawing slower.
    /// </summary>
    public Edges Fade { get; set; }

    public float FadeWidth { get; set; } = 36;

    private Rect Area => new(
        Node.Rect.X + Padding.Left, Node.Rect.Y + Padding.Bottom,
        Node.Size.X - Padding.Horizontal, Node.Size.Y - Padding.Vertical);

    internal bool Contains(Vector2 worldPoint) => Area.Contains(Node.ToLocal(worldPoint));

    /// <summary>
    /// Masks everything that is drawn until <see cref="End"/> is called. Returns false if nothing inside the mask is visible. In
    /// that case, <see cref="End"/> must not be called.
    /// </summary>
    internal bool Begin(Painter painter)
    {
        var area = Area;
        if (area.Width <= 0 || area.Height <= 0 || !painter.Enter(Node.LocalToWorld, area))
            return false;
        painter.PushClip(area.ToSkia(), CornerRadius);
        if (Shape is not null)
            painter.PushLayer();
        if (Fade != default)
            painter.BeginFading();
        return true;
    }

    internal void End(Painter painter)
    {
        var area = Area;
        if (Fade != default)
            FadeEdges(painter, area);
        if (Shape is not null)
        {
            painter.PushLayer(SKBlendMode.DstIn);
            painter.Enter(Node.LocalToWorld, area);
            painter.SetLook(null, 1);
            painter.Draw(Shape, new SKRect(area.XMin, area.YMax, area.XMax, area.YMin), Color.White);
            painter.Pop();
        }

        if (Shape is not null)
            painter.Pop();
        painter.Pop();
    }

    protected override void OnDestroy() => Array.ForEach(shades, shade => shade.Dispose());

    private void FadeEdges(Painter painter, Rect area)
    {
        if (shaded != (area, FadeWidth))
        {
            Array.ForEach(shades, shade => shade.Dispose());
            shaded = (area, FadeWidth);
            shades =
            [
                Shade(area.XMin, 0, area.XMin + FadeWidth, 0), Shade(0, area.YMax, 0, area.YMax - FadeWidth),
                Shade(area.XMax, 0, area.XMax - FadeWidth, 0), Shade(0, area.YMin, 0, area.YMin + FadeWidth),
            ];
        }

        painter.Enter(Node.LocalToWorld, area);
        painter.SetLook(null, 1);
        painter.BeginShade();
        var edges = area.ToSkia();
        Rub(painter, edges with { Right = edges.Left + FadeWidth }, Fade.Left, shades[0]);
        Rub(painter, edges with { Top = edges.Bottom - FadeWidth }, Fade.Top, shades[1]);
        Rub(painter, edges with { Left = edges.Right - FadeWidth }, Fade.Right, shades[2]);
        Rub(painter, edges with { Bottom = edges.Top + FadeWidth }, Fade.Bottom, shades[3]);

        var pixel = 1 / painter.PixelsPerUnit;
        var clear = edges;
        clear.Inflate(pixel, pixel);
        if (Fade.Left > 0)
            clear.Left = edges.Left + FadeWidth + pixel;
        if (Fade.Right > 0)
            clear.Right = edges.Right - FadeWidth - pixel;
        if (Fade.Bottom > 0)
            clear.Top = edges.Top + FadeWidth + pixel;
        if (Fade.Top > 0)
            clear.Bottom = edges.Bottom - FadeWidth - pixel;
        painter.EndFading(clear);
    }

    private static SKShader Shade(float fromX, float fromY, float toX, float toY) => SKShader.CreateLinearGradient(
        new SKPoint(fromX, fromY), new SKPoint(toX, toY), [SKColors.Black, SKColors.Transparent], SKShaderTileMode.Clamp);

    private static void Rub(Painter painter, SKRect edge, float strength, SKShader shade)
    {
        if (strength <= 0)
            return;
        var paint = painter.Paint(Color.White.WithAlpha(strength));
        paint.Shader = shade;
        paint.BlendMode = SKBlendMode.DstOut;

        // Erases one pixel more on each side. The mask is rounded to whole pixels, so the children may be drawn a little outside
        // it.
        edge.Inflate(1 / painter.PixelsPerUnit, 1 / painter.PixelsPerUnit);
        painter.Sketch(edge, (edge, strength)).DrawRect(edge, paint);
    }
}
