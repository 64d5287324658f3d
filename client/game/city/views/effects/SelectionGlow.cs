using SkiaSharp;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>A bright outline around a selected building and its moving part, such as a wheel.</summary>
public sealed class SelectionGlow : WorldRenderer
{
    // The lengths are in world units, and `Density` is in pixels per unit. A low density is enough, because the outline is soft.
    private const float Reach = 0.25f, Smoothing = 0.055f, Halo = 0.06f, Density = 90;

    private readonly Dictionary<Sprite, Task<Sprite>> rims = [];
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
        foreach (var painting in rims.Values)
        {
            painting.ContinueWith(
                static painted => painted.Result.Texture.Dispose(), TaskContinuationOptions.ExecuteSynchronously);
        }

        rims.Clear();
    }

    protected override void OnLateUpdate()
    {
        if (source is null)
            return;
        SortingOrder = source.SortingOrder;
        Color = Color.White.WithAlpha(source.Material?.Opacity ?? 1);
        var building = source as BuildingPicture;
        rim = RimOf(building?.Still ?? source.Sprite, rim);
        movingRim = RimOf(building?.Moving, movingRim);
    }

    protected override void Draw(Painter painter)
    {
        if (rim is not null)
            painter.DrawSprite(rim, Matrix3x2.Identity, Color);
        if (movingRim is not null)
            painter.DrawSprite(movingRim, (source as BuildingPicture)?.Turned ?? Matrix3x2.Identity, Color);
    }

    // Returns the outline of a sprite. While a worker thread is still painting this outline, returns the previous outline.
    private Sprite? RimOf(Sprite? sprite, Sprite? last)
    {
        if (sprite is null)
            return null;
        if (!rims.TryGetValue(sprite, out var painting))
        {
            // The worker thread gets a copy of the sprite, because the sprite's own pixels may be released while the thread is
            // painting.
            var copy = sprite.Copy(Density, Reach);
            painting = new Task<Sprite>(() => Paint(copy));
            if (Stage.DecodesAhead)
                painting.Start(TaskScheduler.Default);
            else
                painting.RunSynchronously(TaskScheduler.Default);
            rims[sprite] = painting;
        }

        return painting.IsCompleted ? painting.Result : last;
    }

    private Sprite Paint(Sprite sprite)
    {
        using var silhouette = sprite.Texture;
        var (width, height) = (silhouette.Width, silhouette.Height);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);

        // Widens the silhouette: the blur spreads its border, and the colour filter makes the border sharp again.
        using var widened = Texture.Paint(width, height, canvas =>
        {
            using var blur = SKImageFilter.CreateBlur(Smoothing * Density, Smoothing * Density);
            using var sharpening = SKColorFilter.CreateColorMatrix([.. new float[18], 10, -2]);
            using var filter = SKImageFilter.CreateColorFilter(sharpening, blur);
            using var paint = new SKPaint { ImageFilter = filter };
            canvas.DrawImage(silhouette.Image, 0, 0, smooth, paint);
            canvas.DrawColor(RimColor.ToSkia(), SKBlendMode.SrcIn);
        });

        // Half the resolution is enough for a blurred picture.
        using var halo = Texture.Paint(width / 2, height / 2, canvas =>
        {
            using var blur = SKImageFilter.CreateBlur(Halo * Density / 2, Halo * Density / 2);
            using var paint = new SKPaint { ImageFilter = blur };
            canvas.DrawImage(
                widened.Image, SKRect.Create(width, height), SKRect.Create(width / 2, height / 2), smooth, paint);
        });
        var texture = Texture.Paint(width, height, canvas =>
        {
            canvas.DrawImage(halo.Image, SKRect.Create(halo.Width, halo.Height), SKRect.Create(width, height), smooth);
            canvas.DrawImage(widened.Image, 0, 0, smooth);
        });
        return new Sprite(texture) { PixelsPerUnit = Density, Anchor = sprite.Anchor };
    }
}
