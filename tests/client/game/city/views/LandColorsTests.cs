using SkiaSharp;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Tests.Game;

public sealed class LandColorsTests
{
    [Theory]
    [InlineData("#83b043", true)] // Grass.
    [InlineData("#5f9f34", true)] // Leaves.
    [InlineData("#b3a28c", false)] // Stone.
    [InlineData("#3cb6d6", false)] // Water.
    [InlineData("#d9532c", false)] // Tiles.
    public void Seasons_change_what_is_green_and_nothing_else(string ground, bool isGreen)
    {
        Assert.Null(LandColors.For(LandLook.Usual));
        var bare = SKColor.Parse(ground);
        var (autumn, snow) = (In(LandLook.Autumn), In(LandLook.Snow));
        if (isGreen)
        {
            Assert.True(autumn.Red > autumn.Green, $"In autumn it is {autumn}.");
            Assert.True(Math.Min(snow.Red, snow.Green) > 180, $"Under snow it is {snow}.");
        }
        else
        {
            Assert.All([autumn, snow], seen => Assert.True(
                Math.Abs(seen.Red - bare.Red) + Math.Abs(seen.Green - bare.Green) + Math.Abs(seen.Blue - bare.Blue) < 10,
                $"It is {seen}."));
        }

        SKColor In(LandLook look)
        {
            using var picture = new SKBitmap(1, 1);
            picture.SetPixel(0, 0, bare);
            LandColors.For(look)!.Apply(picture);
            return picture.GetPixel(0, 0);
        }
    }
}
