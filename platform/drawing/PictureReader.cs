using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>Decodes picture files, on any thread.</summary>
internal static class PictureReader
{
    /// <summary>Larger pictures are not decoded. Otherwise, a file of a few bytes could demand gigabytes of memory.</summary>
    private const long MostPixels = 4096 * 4096;

    public static SKData? Read(IContentSource source, string file) =>
        source.Locate(file) is { } place ? SKData.Create(place) : source.Read(file) is { } bytes
        ? SKData.CreateCopy(bytes) : null;

    /// <summary>Opens a picture file for decoding. Null if the data is no picture.</summary>
    public static SKCodec? Open(SKData data)
    {
        using (data)
            return SKCodec.Create(data);
    }

    /// <summary>Whether a picture of this kind can be decoded at a smaller size, which takes less time and memory.</summary>
    public static bool CanShrink(SKCodec codec) => codec.EncodedFormat == SKEncodedImageFormat.Webp;

    /// <summary>
    /// Decodes the picture, with its width and height halved the given number of times. Null if the picture is damaged or too
    /// large.
    /// </summary>
    public static SKImage? ReadPixels(SKCodec codec, Dress dress = default, int halvings = 0)
    {
        using (codec)
        using (var over = dress.FindCover() is { } data && Open(data) is { } lying ? ReadPixels(lying) : null)
        {
            if ((long)codec.Info.Width * codec.Info.Height > MostPixels)
                return null;
            var alpha = codec.Info.IsOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul;
            var info = new SKImageInfo(
                PictureLevels.Halve(codec.Info.Width, halvings), PictureLevels.Halve(codec.Info.Height, halvings),
                SKImageInfo.PlatformColorType, alpha);
            using var bitmap = new SKBitmap();
            if (!bitmap.TryAllocPixels(info))
                return null;
            if (alpha == SKAlphaType.Opaque && over?.AlphaType == SKAlphaType.Opaque)
            {
                // `over` is opaque and would hide the picture, so the picture is not decoded.
                using var pixels = bitmap.PeekPixels();
                over.ScalePixels(pixels, new SKSamplingOptions(SKFilterMode.Linear));
            }
            else
            {
                if (codec.GetPixels(info, bitmap.GetPixels()) != SKCodecResult.Success)
                    return null;
                if (over is not null)
                    Cover(bitmap, over);
            }

            dress.FindColors()?.Apply(bitmap);
            bitmap.SetImmutable();
            return SKImage.FromBitmap(bitmap);
        }
    }

    private static void Cover(SKBitmap bitmap, SKImage cover)
    {
        using var canvas = new SKCanvas(bitmap);
        using var taken = PlacesIn(cover, (float)bitmap.Width / cover.Width, (float)bitmap.Height / cover.Height);
        canvas.ClipRegion(taken);
        using var paint = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        canvas.DrawImage(
            cover, SKRect.Create(cover.Width, cover.Height), SKRect.Create(bitmap.Width, bitmap.Height),
            new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    // Finds the areas where the cover is not transparent. Most of a cover is transparent, and drawing the transparent areas would
    // take just as long.
    private static SKRegion PlacesIn(SKImage cover, float across, float down)
    {
        using var pixels = cover.PeekPixels();
        var rows = pixels.GetPixelSpan<uint>();
        List<SKRectI> places = [];
        for (var y = 0; y < cover.Height; y++)
        {
            var row = rows.Slice(y * cover.Width, cover.Width);
            if (row.IndexOfAnyExcept(0u) is >= 0 and var first)
                places.Add(SKRectI.Ceiling(new SKRect(
                    (first - 1) * across, (y - 1) * down, (row.LastIndexOfAnyExcept(0u) + 2) * across, (y + 2) * down),
                    outwards: true));
        }

        var region = new SKRegion();
        region.SetRects([.. places]);
        return region;
    }

    /// <summary>
    /// The changes to make to a picture when its file is decoded: another picture to draw over it, and new colours.
    /// </summary>
    public readonly record struct Dress(
        IContentSource Source, string File, Func<string, string?>? CoverOf, Func<string, ColorMap?>? ColorsOf)
    {
        public SKData? FindCover() => CoverOf?.Invoke(File) is { } cover ? Read(Source, cover) : null;

        public ColorMap? FindColors() => ColorsOf?.Invoke(File);
    }
}
