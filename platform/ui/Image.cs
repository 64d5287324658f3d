using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>
/// Shows a sprite. Without a sprite, the image fills its rectangle with its colour. If the colour was never changed from white,
/// the image shows nothing, because it is probably waiting for its sprite.
/// </summary>
public partial class Image : Graphic, ILayoutElement
{
    private ImageType? type;
    private (SKPath Path, SKRect Area, float Start, float Sweep)? wedge;

    public Sprite? Sprite
    {
        get;
        set
        {
            var before = NativeSize;
            field = value;
            if (NativeSize != before)
                InvalidateLayout();
        }
    }

    /// <summary>
    /// How the sprite covers the rectangle. By default, a sprite with a border is sliced, and any other sprite is stretched as a
    /// whole.
    /// </summary>
    public ImageType Type
    {
        get => type ?? (Sprite is null || Sprite.Border == default ? ImageType.Simple : ImageType.Sliced);
        set => type = value;
    }

    /// <summary>
    /// Whether a simple or filled image keeps the proportions of its sprite. The sprite is then centred in the rectangle.
    /// </summary>
    public bool PreserveAspect { get; set; }

    /// <summary>
    /// With <see cref="PreserveAspect"/>, the greatest factor by which the sprite is enlarged, so that a small picture stays
    /// sharp.
    /// </summary>
    public float MaxScale { get; set; } = float.PositiveInfinity;

    public FillMethod FillMethod { get; set; }

    /// <summary>How much of a filled image is visible, from 0 to 1.</summary>
    public float FillAmount { get; set => field = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); } = 1;

    /// <summary>The angle at which a clockwise or counter-clockwise fill begins, in degrees clockwise from the top.</summary>
    public float FillStart { get; set; }

    /// <summary>The sprite's size in units of the canvas.</summary>
    public Vector2 NativeSize => Sprite is null ? default : Sprite.Size * UnitsPerPixel;

    private float UnitsPerPixel => 100 / Sprite!.PixelsPerUnit;

    public LayoutSize Measure(Axis axis) => new(Preferred: Sprite is { Border: var border } && Type == ImageType.Sliced
        ? border.Along(axis) * UnitsPerPixel
        : NativeSize.Along(axis));

    protected override void Draw(Painter painter, SKRect area)
    {
        if (Sprite is not null && Type == ImageType.Sliced)
        {
            DrawSprite(painter, Sprite, area, isSliced: true);
        }
        else if (Sprite is not null && Type == ImageType.Tiled)
        {
            painter.Tile(Sprite.Texture, Sprite.Source, area, SKRect.Create(NativeSize.X, NativeSize.Y), Color);
        }
        else
        {
            if (PreserveAspect && Sprite is not null)
                area = Fit(area, Sprite.Source.Size);
            if (Sprite is not null && (Type != ImageType.Filled || FillAmount >= 1))
                DrawSprite(painter, Sprite, area, isSliced: false);
            else if (Type != ImageType.Filled || FillAmount >= 1)
                DrawPart(painter, area, area);
            else if (FillMethod is FillMethod.Clockwise or FillMethod.CounterClockwise)
                DrawWedge(painter, area);
            else
                DrawPart(painter, area, FilledPart(area));
        }
    }

    protected override void OnDestroy()
    {
        wedge?.Path.Dispose();

        // Frees a picture that was decoded for this image and never drawn. A sprite sheet is kept, because other images are
        // likely to need it.
        if (Sprite is not null && !IsOfSheet(Sprite))
            Sprite.Texture.Levels.GiveUp();
    }

    // Whether the sprite comes from a sprite sheet, a texture with many sprites. A sprite that covers half of its texture or more
    // does not count, because the texture may be a large background in two halves.
    private static bool IsOfSheet(Sprite sprite) =>
        sprite.Source.Width * sprite.Source.Height * 2 < sprite.Texture.Width * sprite.Texture.Height;

    private SKRect Fit(SKRect area, SKSize pixels)
    {
        var largest = new SKSize(pixels.Width * UnitsPerPixel * MaxScale, pixels.Height * UnitsPerPixel * MaxScale);
        var (left, top) = (Math.Max(0, area.Width - largest.Width) / 2, Math.Max(0, area.Height - largest.Height) / 2);
        return SKRect.Inflate(area, -left, -top).AspectFit(pixels);
    }

    private SKRect FilledPart(SKRect area) => FillMethod switch
    {
        FillMethod.FromLeft => area with { Right = area.Left + area.Width * FillAmount },
        FillMethod.FromRight => area with { Left = area.Right - area.Width * FillAmount },
        FillMethod.FromBottom => area with { Top = area.Bottom - area.Height * FillAmount },
        _ => area with { Bottom = area.Top + area.Height * FillAmount },
    };

    private void DrawPart(Painter painter, SKRect whole, SKRect part)
    {
        if (Sprite is not null)
            painter.Draw(Sprite.Texture, Painter.PartOf(Sprite.Source, whole, part), part, Color);
        else if (HasColor)
            painter.Fill(part, Color);
    }

    private void DrawWedge(Painter painter, SKRect area)
    {
        var start = FillStart - 90;
        var sweep = FillAmount * (FillMethod == FillMethod.Clockwise ? 360 : -360);
        if (wedge is not { } known || (known.Area, known.Start, known.Sweep) != (area, start, sweep))
        {
            wedge?.Path.Dispose();
            using var builder = new SKPathBuilder();
            builder.MoveTo(area.MidX, area.MidY);
            builder.ArcTo(SKRect.Inflate(area, area.Width, area.Height), start, sweep, false);
            wedge = (builder.Detach(), area, start, sweep);
        }

        var canvas = painter.Sketch(area, (start, sweep));
        canvas.Save();
        canvas.ClipPath(wedge.Value.Path, antialias: true);
        DrawPart(painter, area, area);
        canvas.Restore();
    }

    private void DrawSlices(Painter painter, Sprite sprite, SKRect area, Color tint)
    {
        var source = sprite.Source;
        var border = sprite.Border;
        var across = border.Horizontal > 0 ? Math.Min(UnitsPerPixel, area.Width / border.Horizontal) : 0;
        var down = border.Vertical > 0 ? Math.Min(UnitsPerPixel, area.Height / border.Vertical) : 0;
        ReadOnlySpan<float> us = [source.Left, source.Left + border.Left, source.Right - border.Right, source.Right];
        ReadOnlySpan<float> vs = [source.Top, source.Top + border.Top, source.Bottom - border.Bottom, source.Bottom];
        ReadOnlySpan<float> xs = [0, border.Left * across, area.Right - border.Right * across, area.Right];
        ReadOnlySpan<float> ys = [0, border.Top * down, area.Bottom - border.Bottom * down, area.Bottom];
        for (var y = 0; y < 3; y++)
        {
            for (var x = 0; x < 3; x++)
            {
                // If the sprite's borders leave no room for a middle part, the pixels where the borders meet are stretched
                // instead.
                var pixels = new SKRect(us[x], vs[y], Math.Max(us[x + 1], us[x] + 0.01f), Math.Max(vs[y + 1], vs[y] + 0.01f));
                painter.Draw(sprite.Texture, pixels, new SKRect(xs[x], ys[y], xs[x + 1], ys[y + 1]), tint, UnitsPerPixel);
            }
        }
    }
}
