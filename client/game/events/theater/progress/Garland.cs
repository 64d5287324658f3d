using SkiaSharp;

namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>
/// A cord above a curved row of lanterns. <see cref="TheaterEventProgressBarParabolaPositionSource"/> places the lanterns.
/// </summary>
public sealed class Garland : CachedGraphic
{
    public float Curvature { get; set => Repaint(ref field, value); }

    /// <summary>How far the cord lies above the curve of the lanterns.</summary>
    public float Height { get; set => Repaint(ref field, value); }

    /// <summary>The length of the cord as a fraction of the full width. The cord starts at the left.</summary>
    public float Length { get; set => Repaint(ref field, value); } = 1;

    protected override object Look => (Curvature, Height, Length);

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var half = area.Width / 2;
        var end = area.Width * Length;
        using var cord = new SKPathBuilder();
        cord.MoveTo(0, HeightAt(0));
        // A quadratic curve draws a parabola exactly. Its control point lies where the tangents at both ends meet.
        cord.QuadTo(end / 2, HeightAt(0) + Curvature * half * end, end, HeightAt(end));
        using var path = cord.Detach();
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 7,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            Color = new SKColor(0x32, 0x19, 0x0b),
        };
        canvas.DrawPath(path, paint);
        paint.StrokeWidth = 3.5f;
        paint.Color = new SKColor(0xc0, 0x81, 0x42);
        canvas.DrawPath(path, paint);

        float HeightAt(float x) => area.Height / 2 - Height - Curvature * (x - half) * (x - half);
    }
}
