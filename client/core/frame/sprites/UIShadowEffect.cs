using SkiaSharp;

namespace Tessary.Client.Core.Frame.Sprites;

/// <summary>A simple image that casts a shadow in the shape of its sprite.</summary>
public sealed class UIShadowEffect : Image
{
    private const int Layers = 5;

    /// <summary>The shadow is a copy of the sprite, multiplied by this colour. So the colour should be dark.</summary>
    public Color ShadowColor { get; set; } = Color.Black.WithAlpha(0.5f);

    /// <summary>A positive y moves the shadow upwards.</summary>
    public Vector2 ShadowOffset { get; set; } = new(0, -4);

    public float ShadowScale { get; set; } = 1;

    /// <summary>The width over which the shadow's edge fades.</summary>
    public float ShadowFalloff { get; set; } = 4;

    protected override float Bleed =>
        ShadowOffset.Length() + ShadowFalloff + Node.Size.Length() * Math.Max(ShadowScale - 1, 0) / 2;

    protected override void Draw(Painter painter, SKRect area)
    {
        if (Sprite is not null)
            DrawShadow(painter, Sprite, PreserveAspect ? area.AspectFit(new SKSize(NativeSize.X, NativeSize.Y)) : area);
        base.Draw(painter, area);
    }

    // Draws faint copies of growing size in place of a blur, because copies are drawn in one batch with other sprites.
    private void DrawShadow(Painter painter, Sprite sprite, SKRect area)
    {
        area.Inflate(area.Width * (ShadowScale - 1) / 2, area.Height * (ShadowScale - 1) / 2);
        area.Offset(ShadowOffset.X, -ShadowOffset.Y);
        var faint = ShadowColor.WithAlpha(1 - MathF.Pow(1 - ShadowColor.A * Color.A, 1f / Layers));
        for (var layer = 0; layer < Layers; layer++)
        {
            var spread = ShadowFalloff * (layer / (Layers - 1f) - 0.5f);
            painter.Draw(sprite, SKRect.Inflate(area, spread, spread), faint);
        }
    }
}
