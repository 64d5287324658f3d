using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

public sealed class CoveredPictureTests
{
    [Fact]
    public void A_cover_is_stretched_over_the_picture_and_shows_nowhere_else()
    {
        var content = new MemorySource().With("sprites/roof.png", Painted(80, new SKRectI(0, 0, 80, 40), SKColors.Red))
            .With("sprites/snow/roof.png", Painted(20, new SKRectI(5, 5, 10, 15), SKColors.White));
        using var stage = new Stage(new StageOptions { Content = content });
        stage.Assets.CoverOf = file => file.Replace("sprites/", "sprites/snow/", StringComparison.Ordinal);

        using var pixels = stage.Assets.Load<Texture>("roof")!.Image.PeekPixels();

        Assert.Equal(
            [SKColors.Red, SKColors.White, SKColors.White, SKColors.Red, SKColors.Empty],
            new[] { (10, 30), (23, 23), (36, 38), (50, 30), (30, 50) }.Select(place => pixels.GetPixelColor(place.Item1, place.Item2)));
    }

    private static byte[] Painted(int side, SKRectI area, SKColor color)
    {
        using var bitmap = new SKBitmap(side, side);
        bitmap.Erase(SKColors.Empty);
        bitmap.Erase(color, area);
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }
}
