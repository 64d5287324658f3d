/*
 * Paints the arrow from SVG paths in a design space of 120 by 100 units, which is first scaled to
 * the given area. Outline, fill and highlight go into one layer, so that they cast a common
 * shadow.
 */
using SkiaSharp;

namespace Tessary.Client.Game.Tutorial.Hud;

/// <summary>A broad golden arrow to the right.</summary>
public sealed class PointingArrow : CachedGraphic
{
    protected override object Look => nameof(PointingArrow);

    protected override float Bleed => 14;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // Width and height scale separately: an area of 240 by 100 doubles the horizontal size and
        // leaves the vertical one.
        canvas.Scale(area.Width / 120, area.Height / 100);
        using var arrow = SKPath.ParseSvgPathData(
            "M6 36 Q4 30 10 30 L58 30 L58 10 Q59 3 66 7 L114 46 Q118 50 114 54 L66 93 Q59 97 58 90 L58 70 L10 70 Q4 70 6 64 Q11 50 6 36 Z");
        using var shine = SKPath.ParseSvgPathData("M16 39 L66 39 L66 22 L98 48");
        using var shadow = SKImageFilter.CreateDropShadow(0, 0, 6, 6, new SKColor(0x1e, 0x10, 0x08, 0xb0));
        using var gold = SKShader.CreateLinearGradient(
            new SKPoint(0, 4), new SKPoint(0, 96), [new SKColor(0xff, 0xe9, 0x8a), new SKColor(0xf3, 0x9a, 0x1e)],
            SKShaderTileMode.Clamp);
        using var fill = new SKPaint { IsAntialias = true, Shader = gold };
        using var line = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 6,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeCap = SKStrokeCap.Round,
            Color = new SKColor(0x4a, 0x2a, 0x17),
        };
        using var below = new SKPaint { ImageFilter = shadow };
        canvas.SaveLayer(below);
        // The outline comes first, so the fill covers its inner half and 3 of the 6 units stay
        // visible.
        canvas.DrawPath(arrow, line);
        canvas.DrawPath(arrow, fill);
        // The paint is reused for the highlight, so these changes have to follow the drawing of
        // the outline.
        line.StrokeWidth = 4;
        line.Color = new SKColor(0xff, 0xff, 0xff, 0xa0);
        canvas.DrawPath(shine, line);
        canvas.Restore();
    }
}
