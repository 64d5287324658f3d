/*
 * Paints one pixel through Snow.Filter and checks that green ground turns nearly white while other
 * ground keeps its colour.
 */
using SkiaSharp;
using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Tests.Game.City.Views;

public sealed class SnowTests
{
    [Theory]
    [InlineData("#83b043", true)] // Grass.
    [InlineData("#b3a28c", false)] // Stone.
    [InlineData("#3cb6d6", false)] // Water.
    [InlineData("#d9532c", false)] // Tiles.
    public void Snow_lies_on_what_is_green_and_nowhere_else(string ground, bool isCovered)
    {
        using var picture = new SKBitmap(1, 1);
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint { Color = SKColor.Parse(ground), ColorFilter = Snow.Filter };
        canvas.DrawPaint(paint);

        var (bare, seen) = (SKColor.Parse(ground), picture.GetPixel(0, 0));
        var change = Math.Abs(seen.Red - bare.Red) + Math.Abs(seen.Green - bare.Green) + Math.Abs(seen.Blue - bare.Blue);
        // Covered ground needs even its darkest channel above 200, so a bright but tinted colour
        // fails. Elsewhere the summed change of the three channels must stay below 10.
        Assert.True(isCovered ? Math.Min(seen.Red, Math.Min(seen.Green, seen.Blue)) > 200 : change < 10, $"It is {seen}.");
    }
}
