using SkiaSharp;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>A bright rim just behind the sprite of the node above and what moves on it. It is painted when first seen.</summary>
public sealed class SelectionGlow : WorldRenderer
{
    // Lengths in world units, and the pixels per unit at which the rim is painted. They are few, because the rim is soft.
    private const float Reach = 0.25f, Rim = 0.035f, Halo = 0.06f, Density = 90;

    private readonly Dictionary<Sprite, Sprite> rims = [];
    private SpriteRenderer? source;
    private Sprite? rim, movingRim;

    public Color RimColor { get; set; } = Color.White;

    public override Rect LocalBounds => source is null ? default
        : new Rect(source.LocalBounds.Min - new Vector2(Reach), source.LocalBounds.Size + new Vector2(2 * Reach));

    protected override void OnEnable()
    {
        base.OnEnable();
        source = Node.Parent?.Get<SpriteRenderer>();
        OnLateUpdate();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        rim = null;
        movingRim = null;
        foreach (var painted in rims.Values)
            painted.Texture.Dispose();
        rims.Clear();
    }

    protected override void OnLateUpdate()
    {
        if (source is null)
            return;
        SortingOrder = source.SortingOrder;
        Color = Color.White.WithAlpha(source.Material?.Opacity ?? 1);
        var building = source as BuildingPicture;
        rim = RimOf(building?.Still ?? source.Sprite);
        movingRim = RimOf(building?.Moving);
    }

    protected override void Draw(Painter painter)
    {
        if (rim is not null)
            painter.DrawSprite(rim, Matrix3x2.Identity, Color);
        if (movingRim is not null)
            painter.DrawSprite(movingRim, (source as BuildingPicture)?.Turned ?? Matrix3x2.Identity, Color);
    }

    private Sprite? RimOf(Sprite? sprite) => sprite is null ? null
        : rims.TryGetValue(sprite, out var known) ? known : rims[sprite] = Paint(sprite);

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
