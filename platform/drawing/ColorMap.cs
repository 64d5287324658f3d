using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Turns every colour into another one. Whole pictures go through a table, which takes a fraction of the filter's time.
/// </summary>
/// <param name="filter">It is kept, not disposed of, and leaves alphas alone.</param>
public sealed class ColorMap(SKColorFilter filter)
{
    private const int Bits = 6, Steps = 1 << Bits, Shift = 8 - Bits;

    private readonly Task<SKBitmap> table = Task.Run(() => Tabulate(filter));

    internal SKColorFilter Filter => filter;

    /// <summary>Changes all pixels. Their alpha stays as it is.</summary>
    public void Apply(SKBitmap bitmap)
    {
        var known = MemoryMarshal.Cast<byte, uint>(table.Result.GetPixelSpan());
        foreach (ref var pixel in MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()))
        {
            var alpha = pixel >> 24;
            if (alpha == 255)
                pixel = known[IndexOf(pixel)];
            else if (alpha > 0)
                pixel = alpha << 24 | Scaled(known[IndexOf(Scaled(pixel, 255, alpha))], alpha, 255);
        }

        GC.KeepAlive(table);
    }

    private static uint Scaled(uint pixel, uint by, uint of)
    {
        return Channel(0) | Channel(8) | Channel(16);

        uint Channel(int place) => Math.Min((pixel >> place & 255) * by / of, 255) << place;
    }

    // Channels may lie in any order, as long as alpha is the highest.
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
