using SkiaSharp;

namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>
/// The cord on which an arc of lanterns hangs; see <see cref="TheaterEventProgressBarParabolaPositionSource"/>.
/// </summary>
public sealed class Garland : CachedGraphic
{
    public float Curvature { get; set => Repaint(ref field, value); }

    /// <summary>How far above the arc it runs.</summary>
    public float Height { get; set => Repaint(ref field, value); }

    /// <summary>The share of the width that it covers, from the left.</summary>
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
