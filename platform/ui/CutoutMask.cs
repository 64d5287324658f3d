using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>Fills its rectangle with its colour, except for a hole. The mask catches touches in the hole too.</summary>
public class CutoutMask : Graphic
{
    private (SKColor Color, SKColorFilter Filter)? inverse;

    /// <summary>
    /// The hole's rectangle in world coordinates or, on an overlay canvas, in screen pixels. If empty, there is no hole.
    /// </summary>
    public Rect TargetBounds { get; set; }

    /// <summary>
    /// A sprite that gives the hole its shape, stretched to the rectangle of the hole. The hole is where the sprite is opaque.
    /// Where the sprite is transparent, the mask's colour covers the background. If null, the hole is a rectangle.
    /// </summary>
    public Sprite? Shape { get; set; }

    protected override void Draw(Painter painter, SKRect area)
    {
        var (min, max) = (Node.ToLocal(TargetBounds.Min) - Node.Rect.Min, Node.ToLocal(TargetBounds.Max) - Node.Rect.Min);
        var hole = new SKRect(min.X, area.Bottom - max.Y, max.X, area.Bottom - min.Y);
        var canvas = painter.Sketch(
            SKRect.Union(area, hole), (area, hole, Color, Shape?.Texture.Image.UniqueId ?? 0, Shape?.Source ?? default));
        var paint = painter.Paint(Color);
        // Draws hard edges, so that no seam is visible between the area around the hole and the shape inside it.
        paint.IsAntialias = false;
        canvas.Save();
        canvas.ClipRect(hole, SKClipOperation.Difference);
        canvas.DrawRect(area, paint);
        canvas.Restore();
        if (Shape is not { Texture.IsDisposed: false })
            return;
        if (inverse?.Color != paint.Color)
        {
            inverse?.Filter.Dispose();
            inverse = (paint.Color, SKColorFilter.CreateBlendMode(paint.Color, SKBlendMode.SrcOut));
        }

        paint.Color = SKColors.White;
        paint.ColorFilter = inverse.Value.Filter;
        canvas.DrawImage(Shape.Texture.Image, Shape.Source, hole, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    protected override void OnDestroy() => inverse?.Filter.Dispose();
}
