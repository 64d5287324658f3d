/*
 * Lays a random picture over a random opaque ground twice, once with Skia and once with
 * `PixelCopier`, and demands equal pixels. The generator is seeded with the width, so a failing
 * case can be repeated.
 */
using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

/// <summary>What is copied without Skia looks as if Skia had drawn it.</summary>
public sealed class PixelCopierTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(40)]
    [InlineData(101)]
    [InlineData(101, 1)]
    [InlineData(101, 76)]
    [InlineData(101, 254)]
    public void A_picture_is_laid_as_Skia_draws_it(int width, byte alpha = 255)
    {
        var chance = new Random(width);
        // The product lies between 0 and 254 and is 0 in more than a third of cases, which mixes
        // clear and translucent pixels.
        using var picture = Paint(width, () => (byte)(chance.Next(3) * chance.Next(128)));
        using var drawn = Paint(width, () => 255);
        // Copied before Skia draws, so that both start from the same ground.
        using var laid = drawn.Copy();
        using var image = SKImage.FromBitmap(picture);
        using (var canvas = new SKCanvas(drawn))
        using (var paint = new SKPaint { Color = SKColors.Black.WithAlpha(alpha) })
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);

        CopierOf(laid).Lay(new SKRectI(0, 0, width, laid.Height), CopierOf(picture), default, isSolid: false, alpha);

        Assert.Equal(drawn.Pixels, laid.Pixels);

        SKBitmap Paint(int width, Func<byte> alpha)
        {
            var bitmap = new SKBitmap(width, 30);
            bitmap.Pixels = [.. Enumerable.Range(0, width * 30).Select(_ => new SKColor((uint)chance.Next()).WithAlpha(alpha()))];
            return bitmap;
        }
    }

    private static PixelCopier CopierOf(SKBitmap bitmap) => new(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes);
}
