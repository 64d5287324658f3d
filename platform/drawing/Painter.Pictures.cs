using SkiaSharp;

namespace Tessary.Platform.Drawing;

// Upright pictures are drawn in pixel coordinates and with the same paint. Skia can then draw all pictures from one sprite sheet
// in a single batch.
public sealed partial class Painter
{
    private const float MostTiles = 4096;
    internal static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private (byte Alpha, SKColorFilter? Filter, bool SoftEdges, int Number) pictureLook = (255, null, false, 0);

    /// <summary>
    /// Whether a picture was drawn blurred, because its sharper pixels were not decoded yet. Stays true until it is reset.
    /// </summary>
    internal bool DrewCoarsely { get; set; }

    /// <summary>Whether to wait until a picture is decoded. Otherwise, the picture is drawn blurred in the meantime.</summary>
    internal bool WaitsForPictures { get; set; }

    /// <summary>
    /// Whether to draw all pictures from half their resolution or less, even if they look less sharp. Half the resolution is
    /// decoded sooner and takes a quarter of the memory.
    /// </summary>
    internal bool SparesMemory { get; set; }

    /// <summary>Whether <see cref="SparesMemory"/> has made a picture less sharp.</summary>
    internal bool HasSpared { get; private set; }

    /// <summary>
    /// Whether the result is kept, as a screenshot is, and not just shown for one frame. Everything must then be drawn in full
    /// quality.
    /// </summary>
    internal bool IsResultKept { get; set; }

    /// <summary>
    /// Draws a sprite at its size in the world. The sprite's anchor lies on the origin of <paramref name="placement"/>.
    /// </summary>
    public void DrawSprite(Sprite sprite, in Matrix3x2 placement, Color tint)
    {
        var own = toDevice;
        var bounds = sprite.Bounds;
        toDevice = placement * own;
        Draw(sprite.Texture, sprite.Source, new SKRect(bounds.XMin, bounds.YMax, bounds.XMax, bounds.YMin), tint);
        toDevice = own;
    }

    /// <summary>
    /// Stretches the sprite over the area. The sprite's upper edge is drawn at <c>area.Top</c>, even if that is the greater y.
    /// </summary>
    public void Draw(Sprite sprite, SKRect area, Color tint)
    {
        if (sprite.Ground is { } ground)
            Draw(ground, area with { Top = area.Top + area.Height * sprite.Anchor.Y / sprite.Size.Y }, tint);
        Draw(sprite.Texture, sprite.Source, area, tint);
    }

    /// <summary>
    /// Stretches a part of the texture over the area. The part's upper edge is drawn at <c>area.Top</c>, even if that is the
    /// greater y.
    /// </summary>
    /// <param name="maxUnitsPerPixel">
    /// Only for the parts of a sliced image. The resolution is chosen as if a pixel of the texture were at most this large, in
    /// local units, so that the stretched parts get the same resolution as the corners.
    /// </param>
    public void Draw(Texture texture, SKRect source, SKRect area, Color tint, float maxUnitsPerPixel = float.PositiveInfinity)
    {
        if (texture.IsDisposed || area.Width == 0 || area.Height == 0 || source.Width <= 0 || source.Height <= 0)
            return;
        var box = OnDevice(area);
        var upright = toDevice is { M12: 0, M21: 0 } && box.Width > 0 && box.Height > 0;
        var scale = upright
            ? Math.Max(box.Width / source.Width, box.Height / source.Height)
            : PixelsPerUnit * Math.Max(Math.Abs(area.Width) / source.Width, Math.Abs(area.Height) / source.Height);
        var (image, pixels) = LevelFor(texture, source, Math.Min(scale, maxUnitsPerPixel * PixelsPerUnit));
        // Turned pictures get soft edges, but not the parts of a sliced image: the background would shine through between them.
        var isPart = float.IsFinite(maxUnitsPerPixel);
        SetPictureLook(ref image, ref pixels, tint, softEdges: toDevice is not { M12: 0, M21: 0 } && !isPart);
        if (upright && !isSketching)
        {
            box = Snapped(box);
            var seen = Seen(SKRect.Inflate(box, 1, 1));
            Note(seen, (image.UniqueId, pixels, box, pictureLook.Number));
            if (pieces is null || recording is not null)
                target.DrawImage(image, pixels, box, Smooth, picturePaint);
            else
                Lay(seen, new PieceList.Piece { Image = image, Source = pixels, Place = box });
            return;
        }

        var around = Around(area);
        Note(around, (image.UniqueId, pixels, area, toDevice, pictureLook.Number));
        var slant = new Matrix3x2(area.Width, 0, 0, area.Height, area.Left, area.Top) * toDevice;
        var unit = new SKRect(0, 0, 1, 1);
        if (pieces is not null && recording is null)
        {
            Lay(around, new PieceList.Piece { Image = image, Source = pixels, Place = unit, Slant = slant });
            return;
        }

        target.Save();
        target.SetMatrix(slant.ToSkia());
        target.DrawImage(image, pixels, unit, Smooth, picturePaint);
        target.Restore();
    }

    /// <summary>Covers the area with copies of a part of the texture. Draws only the visible copies.</summary>
    /// <param name="texture">The picture to copy from.</param>
    /// <param name="source">The part of the texture to copy, in pixels.</param>
    /// <param name="area">The area to cover. Its <c>Top</c> must be less than its <c>Bottom</c>.</param>
    /// <param name="tile">The place of one copy. The other copies are laid around it.</param>
    /// <param name="tint">Multiplies the colours.</param>
    public void Tile(Texture texture, SKRect source, SKRect area, SKRect tile, Color tint)
    {
        var seen = SKRect.Intersect(area, Visible.ToSkia());
        var first = tile.Standardized;
        var (width, height) = (first.Width, first.Height);
        if (seen.Width <= 0 || seen.Height <= 0 || !(width > 0 && height > 0)
            || seen.Width / width * seen.Height / height > MostTiles)
            return;
        for (var row = MathF.Floor((seen.Top - first.Top) / height); first.Top + row * height < seen.Bottom; row++)
        {
            for (var column = MathF.Floor((seen.Left - first.Left) / width); first.Left + column * width < seen.Right; column++)
            {
                var whole = SKRect.Create(first.Left + column * width, first.Top + row * height, width, height);
                var part = SKRect.Intersect(whole, area);
                if (tile.Height < 0)
                    (whole.Top, whole.Bottom, part.Top, part.Bottom) = (whole.Bottom, whole.Top, part.Bottom, part.Top);
                Draw(texture, PartOf(source, whole, part), part, tint);
            }
        }
    }

    /// <summary>
    /// Finds the pixels of <paramref name="source"/> that are drawn on <paramref name="part"/>, if the source is stretched over
    /// <paramref name="whole"/>.
    /// </summary>
    internal static SKRect PartOf(SKRect source, SKRect whole, SKRect part)
    {
        var (across, down) = (source.Width / whole.Width, source.Height / whole.Height);
        return SKRect.Create(
            source.Left + (part.Left - whole.Left) * across, source.Top + (part.Top - whole.Top) * down,
            part.Width * across, part.Height * down);
    }

    /// <summary>
    /// Draws a picture that was painted for this area. If the area covers as many pixels as the picture has, copies them without
    /// scaling.
    /// </summary>
    internal void DrawFitted(Texture picture, SKRect area, Color tint)
    {
        var box = OnDevice(area);
        if (Snaps && toDevice is { M12: 0, M21: 0 }
            && Math.Abs(box.Width - picture.Width) < 0.1f && Math.Abs(box.Height - picture.Height) < 0.1f)
            Copy(picture, new Vector2(box.Left, box.Top), tint);
        else
            Draw(picture, SKRect.Create(picture.Width, picture.Height), area, tint);
    }

    private (SKImage Image, SKRect Pixels) LevelFor(Texture texture, SKRect source, float scale)
    {
        var level = PictureLevels.LevelFor(scale);
        if (SparesMemory)
        {
            HasSpared |= level == 0;
            level = Math.Max(level, 1);
            texture.Levels.Prepare(level);
        }

        if (WaitsForPictures)
            texture.Levels.Await(level);
        var image = texture.Levels.Get(level);
        DrewCoarsely |= image.Width < texture.Width >> level;
        var (across, down) = ((float)image.Width / texture.Width, (float)image.Height / texture.Height);
        return (image, new SKRect(source.Left * across, source.Top * down, source.Right * across, source.Bottom * down));
    }

    // Sets the paint for a picture. If there is a copy in the wanted colours, returns the copy, and changes `image` and `pixels`
    // so that the copy is drawn.
    private Texture? SetPictureLook(ref SKImage image, ref SKRect pixels, Color tint, bool softEdges)
    {
        var alpha = Color.ToByte(tint.A * Alpha);
        var filter = FilterFor(tint);
        Texture? copy = null;
        if (IsSoftware && filter is not null && Recoloured(image, pixels, filter, tint) is { } known)
        {
            copy = known.Picture;
            image = known.Picture.Image;
            pixels = known.Pixels;
            filter = null;
        }

        if (alpha != pictureLook.Alpha)
            picturePaint.Color = new SKColor(0, 0, 0, alpha);
        if (filter != pictureLook.Filter)
            picturePaint.ColorFilter = filter;
        if (softEdges != pictureLook.SoftEdges)
            picturePaint.IsAntialias = softEdges;
        var number = changes is null ? 0 : NumberOf(filter) << 9 | alpha << 1 | (softEdges ? 1 : 0);
        pictureLook = (alpha, filter, softEdges, number);
        return copy;
    }
}
