using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>Changes the colours of all that the camera on its node draws, and darkens the corners.</summary>
public sealed class ColorGrading : Component
{
    private static readonly Texture Falloff = Texture.Paint(256, 256, canvas =>
    {
        using var shader = SKShader.CreateRadialGradient(
            new SKPoint(128, 128), 181, [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(70), SKColors.White],
            [0.35f, 0.65f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
    });

    private (float Saturation, Vector3 Gain, float Lift) filtered = (1, Vector3.One, 0);
    private SKColorFilter? filter;

    /// <summary>How much of it all applies, from 0 to 1.</summary>
    public float Weight { get; set; } = 1;

    /// <summary>Multiplies every colour.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>0 is grey, 1 unchanged.</summary>
    public float Saturation { get; set; } = 1;

    /// <summary>1 is unchanged.</summary>
    public float Contrast { get; set; } = 1;

    /// <summary>The colour in the very corners; its alpha is the strength.</summary>
    public Color Vignette { get; set; } = Color.Clear;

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

    internal void DrawVignette(Painter painter, SKRect screen)
    {
        if (Vignette.A > 0)
            painter.Draw(Falloff, SKRect.Create(Falloff.Width, Falloff.Height), screen, Vignette.WithAlpha(Vignette.A * Weight));
    }

    protected override void OnDestroy() => filter?.Dispose();
}
