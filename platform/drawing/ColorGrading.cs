using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Changes the colours of everything that the camera on its node draws, and can colour the corners of the screen.
/// </summary>
public sealed class ColorGrading : Component
{
    private const int FalloffSize = 256;

    private (SKColor Color, Texture Picture)? falloff;
    private (float Saturation, Vector3 Gain, float Lift) filtered = (1, Vector3.One, 0);
    private SKColorFilter? filter;

    /// <summary>The strength of all changes together, from 0 (no effect) to 1.</summary>
    public float Weight { get; set; } = 1;

    /// <summary>Multiplies every colour.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>0 makes everything grey, 1 changes nothing.</summary>
    public float Saturation { get; set; } = 1;

    /// <summary>1 changes nothing.</summary>
    public float Contrast { get; set; } = 1;

    /// <summary>The colour of the screen's corners, which fades towards the centre. Its alpha is the strength.</summary>
    public Color Vignette { get; set; } = Color.Clear;

    /// <summary>
    /// Whether to leave out the grading on a machine without a graphics card, where it would take most of the time for a frame.
    /// </summary>
    public bool NeedsGraphicsCard { get; set; }

    internal SKColorFilter? Filter
    {
        get
        {
            var contrast = float.Lerp(1, Contrast, Weight);
            var gain = Vector3.Lerp(Vector3.One, new Vector3(Tint.R, Tint.G, Tint.B), Weight) * contrast;
            var wanted = (float.Lerp(1, Saturation, Weight), gain, (1 - contrast) / 2);
            if (wanted == (1, Vector3.One, 0))
                return null;
            if (wanted == filtered)
                return filter;
            filter?.Dispose();
            filtered = wanted;
            return filter = ColorFilters.Create(filtered.Saturation, filtered.Gain, new Vector3(filtered.Lift));
        }
    }

    // Draws the vignette from a picture that already has the right colour. Without a graphics card, tinting the picture in each
    // frame would be slow.
    internal void DrawVignette(Painter painter, SKRect screen)
    {
        if (Vignette.A <= 0)
            return;
        var color = Vignette.WithAlpha(1).ToSkia();
        if (falloff?.Color != color)
        {
            falloff?.Picture.Dispose();
            falloff = (color, PaintFalloff(color));
        }

        var strength = Color.White.WithAlpha(Vignette.A * Weight);
        painter.Draw(falloff.Value.Picture, SKRect.Create(FalloffSize, FalloffSize), screen, strength);
    }

    protected override void OnDestroy()
    {
        filter?.Dispose();
        falloff?.Picture.Dispose();
    }

    private static Texture PaintFalloff(SKColor color) => Texture.Paint(FalloffSize, FalloffSize, canvas =>
    {
        using var shader = SKShader.CreateRadialGradient(
            new SKPoint(FalloffSize / 2, FalloffSize / 2), FalloffSize * MathF.Sqrt(0.5f),
            [color.WithAlpha(0), color.WithAlpha(70), color], [0.35f, 0.65f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
    });
}
