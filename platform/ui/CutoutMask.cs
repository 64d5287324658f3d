using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>Fills its rectangle with its colour except for a hole. It catches touches in the hole too.</summary>
public class CutoutMask : Graphic
{
    private (SKColor Color, SKColorFilter Filter)? inverse;

    /// <summary>The hole, in the world; on an overlay, in screen pixels. An empty one leaves no hole.</summary>
    public Rect TargetBounds { get; set; }

    /// <summary>Stretched over the hole, which is open where this is opaque. Without one the hole is a rectangle.</summary>
    public Sprite? Shape { get; set; }

    protected override void Draw(Painter painter, SKRect area)
    {
        var (min, max) = (Node.ToLocal(TargetBounds.Min) - Node.Rect.Min, Node.ToLocal(TargetBounds.Max) - Node.Rect.Min);
        var hole = new SKRect(min.X, area.Bottom - max.Y, max.X, area.Bottom - min.Y);
        var canvas = painter.Sketch(
            SKRect.Union(area, hole), (area, hole, Color, Shape?.Texture.Image.UniqueId ?? 0, Shape?.Source ?? default));
        var paint = painter.Paint(Color);
        // Draws hard edges, so that the rim and the hole meet without a seam: each pixel belongs to one of them.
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
