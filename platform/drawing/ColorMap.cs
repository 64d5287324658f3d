using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Replaces every colour by another one. For whole pictures, the new colours are looked up in a table, which takes a fraction of
/// the time that the filter needs.
/// </summary>
/// <param name="filter">The filter must leave alpha unchanged, and must not be disposed while the map is in use.</param>
/// <param name="smoothFilter">
/// Replaces the filter where a picture has little detail, so that a lawn can get another colour than leaves of the same green.
/// Works only in <see cref="Apply"/>. Null to use the same filter everywhere.
/// </param>
public sealed class ColorMap(SKColorFilter filter, SKColorFilter? smoothFilter = null)
{
    private const int Bits = 6, Steps = 1 << Bits, Shift = 8 - Bits;

    private readonly Task<SKBitmap> table = Task.Run(() => Tabulate(filter));
    private readonly Task<SKBitmap>? smoothTable = smoothFilter is null ? null : Task.Run(() => Tabulate(smoothFilter));

    internal SKColorFilter Filter => filter;

    /// <summary>Changes all pixels. Their alpha stays as it is.</summary>
    public void Apply(SKBitmap bitmap)
    {
        var known = Read(table);
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        if (smoothTable is null)
        {
            foreach (ref var pixel in pixels)
                pixel = Mapped(pixel, known);
        }
        else
        {
            ApplyByDetail(pixels, bitmap.RowBytes / sizeof(uint), known, Read(smoothTable));
        }

        GC.KeepAlive(table);
        GC.KeepAlive(smoothTable);
    }

    private static void ApplyByDetail(Span<uint> pixels, int width, ReadOnlySpan<uint> detailed, ReadOnlySpan<uint> smooth)
    {
        var detail = new PictureDetail(pixels, width);
        for (var y = 0; y < pixels.Length / width; y++)
        {
            detail.ReadRow(y);
            var row = pixels.Slice(y * width, width);
            for (var start = 0; start < width;)
            {
                var (end, from, to) = detail.SpanAt(start);
                var span = row[start..end];
                for (var i = 0; i < span.Length; i++)
                {
                    // Where smooth and detailed places meet, the colours are mixed.
                    span[i] = (from + to) switch
                    {
                        0 => Mapped(span[i], smooth),
                        2 * PictureDetail.Full => Mapped(span[i], detailed),
                        _ => Mixed(
                            Mapped(span[i], smooth), Mapped(span[i], detailed), (uint)(from + (to - from) * i / span.Length)),
                    };
                }

                start = end;
            }
        }
    }

    // Mixes two channels at a time.
    private static uint Mixed(uint from, uint to, uint weight)
    {
        const uint Half = 0x00FF00FF;
        var rest = PictureDetail.Full - weight;
        return ((from & Half) * rest + (to & Half) * weight) >> 8 & Half
            | ((from >> 8 & Half) * rest + (to >> 8 & Half) * weight) & ~Half;
    }

    private static uint Mapped(uint pixel, ReadOnlySpan<uint> known) => (pixel >> 24) switch
    {
        255 => known[IndexOf(pixel)],
        0 => pixel,
        var alpha => alpha << 24 | Scaled(known[IndexOf(Scaled(pixel, 255, alpha))], alpha, 255),
    };

    private static ReadOnlySpan<uint> Read(Task<SKBitmap> table) => MemoryMarshal.Cast<byte, uint>(table.Result.GetPixelSpan());

    private static uint Scaled(uint pixel, uint by, uint of)
    {
        return Channel(0) | Channel(8) | Channel(16);

        uint Channel(int place) => Math.Min((pixel >> place & 255) * by / of, 255) << place;
    }

    // Finds the place of a colour in the table. Red, green and blue may be in any order, but alpha must be the highest byte.
    private static int IndexOf(uint pixel) =>
        (int)(
            (pixel >> Shift & (Steps - 1)) | (pixel >> (8 + Shift) & (Steps - 1)) << Bits | (pixel >> (16
                + Shift) & (Steps - 1)) << (2 * Bits));

    private static SKBitmap Tabulate(SKColorFilter filter)
    {
        var info = new SKImageInfo(Steps * Steps, Steps, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var plain = new SKBitmap(info);
        var pixels = MemoryMarshal.Cast<byte, uint>(plain.GetPixelSpan());
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = 0xFF000000 | Channel(i) | Channel(i >> Bits) << 8 | Channel(i >> (2 * Bits)) << 16;
        using var image = SKImage.FromBitmap(plain);
        var mapped = new SKBitmap(info);
        using var canvas = new SKCanvas(mapped);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);
        return mapped;

        static uint Channel(int index) => (uint)((index & (Steps - 1)) * 255 / (Steps - 1));
    }
}
