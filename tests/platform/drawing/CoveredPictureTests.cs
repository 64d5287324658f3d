/*
 * Checks what happens to a picture's pixels while it is loaded: a cover may be laid over it, or
 * its colors may be mapped. Each test encodes small pictures into a memory source and sets
 * `CoverOf` or `ColorsOf` on the stage's assets before the first load. It then compares single
 * pixels of the loaded image with expected colors.
 */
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

        // The cover grows from 20 to 80 pixels, so its white patch covers x 20 to 40 and y 20 to
        // 60. The points at (23, 23) and (36, 38) are white and those beside the patch red. The
        // last, (30, 50), is within the patch but below the roof, which ends at 40, so it stays
        // empty.
        Assert.Equal(
            [SKColors.Red, SKColors.White, SKColors.White, SKColors.Red, SKColors.Empty],
            new[] { (10, 30), (23, 23), (36, 38), (50, 30), (30, 50) }.Select(
                place => pixels.GetPixelColor(place.Item1, place.Item2)));
    }

    [Fact]
    public void A_cover_without_gaps_takes_the_pictures_place_at_its_size()
    {
        var content = new MemorySource().With("sprites/valley.png", Photograph(80, SKColors.Green))
            .With("sprites/snow/valley.png", Photograph(20, SKColors.White));
        using var stage = new Stage(new StageOptions { Content = content });
        stage.Assets.CoverOf = file => file.Replace("sprites/", "sprites/snow/", StringComparison.Ordinal);

        using var pixels = stage.Assets.Load<Texture>("valley")!.Image.PeekPixels();

        // The width stays 80 although the cover is 20 wide, and the opposite corners show that it
        // reaches everywhere.
        Assert.Equal(
            (80, SKColors.White, SKColors.White), (pixels.Width, pixels.GetPixelColor(0, 0), pixels.GetPixelColor(79, 79)));
    }

    [Fact]
    public void A_picture_takes_new_colors_as_it_is_read_and_keeps_its_soft_edges()
    {
        var content = new MemorySource()
            .With("sprites/leaf.png", Painted(20, SKRectI.Create(10, 20), new SKColor(0, 255, 0, 128)));
        using var stage = new Stage(new StageOptions { Content = content });
        // Each five numbers make one output channel: red takes green, green takes red, blue and
        // alpha stay. Half-transparent green (0, 255, 0, 128) thus becomes (255, 0, 0, 128).
        using var redForGreen = SKColorFilter.CreateColorMatrix([0, 1, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0]);
        var map = new ColorMap(redForGreen);
        stage.Assets.ColorsOf = file => file == "sprites/leaf.png" ? map : null;

        using var pixels = stage.Assets.Load<Texture>("leaf")!.Image.PeekPixels();

        Assert.Equal([new SKColor(255, 0, 0, 128), SKColors.Empty], new[] { 5, 15 }.Select(x => pixels.GetPixelColor(x, 5)));
    }

    /// <summary>
    /// JPEG stores no transparency, so such a picture has no gaps.
    /// </summary>
    private static byte[] Photograph(int side, SKColor color) =>
        Painted(side, SKRectI.Create(side, side), color, SKEncodedImageFormat.Jpeg);

    private static byte[] Painted(int side, SKRectI area, SKColor color, SKEncodedImageFormat format = SKEncodedImageFormat.Png)
    {
        using var bitmap = new SKBitmap(side, side);
        bitmap.Erase(SKColors.Empty);
        bitmap.Erase(color, area);
        return bitmap.Encode(format, 100).ToArray();
    }
}
