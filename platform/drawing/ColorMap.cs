using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>Turns every colour into another one. Whole pictures go through a table, which takes a fraction of the filter's time.</summary>
/// <param name="filter">It is kept, not disposed of, and leaves alphas alone.</param>
public sealed class ColorMap(SKColorFilter filter)
{
    private const int Bits = 6, Steps = 1 << Bits, Shift = 8 - Bits;

    private readonly Lazy<SKBitmap> table = new(() => Tabulate(filter));

    internal SKColorFilter Filter => filter;

    /// <summary>Changes the opaque pixels.</summary>
    public void Apply(SKBitmap bitmap)
    {
        var known = MemoryMarshal.Cast<byte, uint>(table.Value.GetPixelSpan());
        foreach (ref var pixel in MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()))
        {
            if (pixel >= 0xFF000000)
                pixel = known[IndexOf(pixel)];
        }

        GC.KeepAlive(table);
    }

    // Channels may lie in any order, as long as alpha is the highest.
    private static int IndexOf(uint pixel) =>
        (int)((pixel >> Shift & (Steps - 1)) | (pixel >> (8 + Shift) & (Steps - 1)) << Bits | (pixel >> (16 + Shift) & (Steps - 1)) << (2 * Bits));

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
