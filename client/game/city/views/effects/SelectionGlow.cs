using SkiaSharp;

namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>A bright rim just behind the sprite of the node above. It is painted when this is enabled.</summary>
public sealed class SelectionGlow : WorldRenderer
{
    // In world units. The rim is soft, so a coarse picture will do.
    private const float Reach = 0.25f, Rim = 0.035f, Halo = 0.06f, Density = 90;

    private SpriteRenderer? source;
    private Sprite? rim;

    public Color RimColor { get; set; } = Color.White;

    public override Rect LocalBounds => rim?.Bounds ?? default;

    protected override void OnEnable()
    {
        base.OnEnable();
        source = Node.Parent?.Get<SpriteRenderer>();
        rim = source?.Sprite is { } sprite ? Paint(sprite) : null;
        OnLateUpdate();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        rim?.Texture.Dispose();
        rim = null;
    }

    protected override void OnLateUpdate()
    {
        if (source is not null)
            (SortingOrder, Color) = (source.SortingOrder, Color.White.WithAlpha(source.Material?.Opacity ?? 1));
    }

    protected override void Draw(Painter painter) => painter.DrawSprite(rim!, Matrix3x2.Identity, Color);

    private Sprite Paint(Sprite sprite)
    {
        var area = sprite.Bounds;
        var inside = SKRect.Create(Reach * Density, Reach * Density, area.Width * Density, area.Height * Density);
        var texture = Texture.Paint((int)(inside.Right + inside.Left), (int)(inside.Bottom + inside.Top), canvas =>
        {
            var color = SKColor.Parse(RimColor.ToString()[..7]);
            using var filled = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
            using var widened = SKImageFilter.CreateDilate(Rim * Density, Rim * Density);
            using var haloed = SKImageFilter.CreateDropShadow(0, 0, Halo * Density, Halo * Density, color, widened);
            using var paint = new SKPaint { ColorFilter = filled, ImageFilter = haloed };
            canvas.DrawImage(sprite.Texture.Image, sprite.Source, inside, new SKSamplingOptions(SKFilterMode.Linear), paint);
        });
        var anchor = new Vector2(Reach - area.XMin, Reach + area.YMax) * Density;
        return new Sprite(texture) { PixelsPerUnit = Density, Anchor = anchor };
    }
}
