/*
 * Paints the hand from SVG paths in a design space of 100 by 100 units, with one layer for a
 * common shadow. IsDown selects between the normal and the slightly smaller pressed look, and a
 * change to it goes through Repaint.
 */
using SkiaSharp;

namespace Tessary.Client.Game.Tutorial.Hud;

/// <summary>A gloved hand with a pointing index finger. The fingertip is near the upper left corner of this graphic.</summary>
public sealed class PointingHand : CachedGraphic
{
    private bool isDown;

    public bool IsDown { get => isDown; set => Repaint(ref isDown, value); }

    /// <summary>
    /// The pressed state is the one property that changes the picture, so it alone makes up the
    /// look.
    /// </summary>
    protected override object Look => isDown;

    protected override float Bleed => 12;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        canvas.Scale(area.Width / 100, area.Height / 100);
        // Shrinks towards the upper left corner, so the fingertip hardly moves: the pivot (22, 4)
        // of the rotation below lands at about (20.2, 3.7).
        if (isDown)
            canvas.Scale(0.92f, 0.92f);
        // Tilts the hand counter-clockwise around a point in the fingertip, which therefore stays
        // in place while the palm swings.
        canvas.RotateDegrees(-18, 22, 4);
        using var hand = SKPath.ParseSvgPathData(
            "M14 12 C14 2 30 2 30 12 L31 44 C34 38 45 39 46 47 C50 42 60 44 61 52 C65 48 75 50 75 59 L75 74 "
            + "C75 92 64 100 50 100 L40 100 C30 100 25 96 19 88 L3 66 C-3 57 7 49 14 57 Z");
        using var creases = SKPath.ParseSvgPathData("M31 44 L31 62 M46 48 L46 63 M61 53 L61 65");
        using var cuff = SKPath.ParseSvgPathData("M24 96 C38 106 56 106 68 95 L70 106 C58 117 36 117 24 107 Z");
        using var shadow = SKImageFilter.CreateDropShadow(2, 4, 4, 4, new SKColor(0x1e, 0x10, 0x08, 0x90));
        using var light = SKShader.CreateLinearGradient(
            new SKPoint(10, 0), new SKPoint(70, 100), [new SKColor(0xff, 0xf8, 0xe6), new SKColor(0xe9, 0xb8, 0x78)],
            SKShaderTileMode.Clamp);
        using var fill = new SKPaint { IsAntialias = true, Shader = light };
        using var line = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 4.5f,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeCap = SKStrokeCap.Round,
            Color = new SKColor(0x4a, 0x2a, 0x17),
        };
        using var below = new SKPaint { ImageFilter = shadow };
        canvas.SaveLayer(below);
        canvas.DrawPath(hand, fill);
        canvas.DrawPath(hand, line);
        // A shader takes precedence over the colour of a paint, so it has to go before the cuff
        // can be filled in plain red.
        fill.Shader = null;
        fill.Color = new SKColor(0xb5, 0x4a, 0x32);
        canvas.DrawPath(cuff, fill);
        canvas.DrawPath(cuff, line);
        line.StrokeWidth = 3;
        canvas.DrawPath(creases, line);
        canvas.Restore();
    }
}
