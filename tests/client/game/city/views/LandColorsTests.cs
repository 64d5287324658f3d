/*
 * Applies the seasonal colour changes to tiny bitmaps and reads the pixels back. LandColors.For is
 * tried on single colours, where green alone may change; LandColors.ForScenes is tried on a
 * picture in which the surroundings of a pixel decide how far it changes.
 */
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
        // The usual look has nothing to change and yields null, so callers must expect that; the
        // other two looks give an object to apply.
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
            // The differences of the three channels are added up and may come to 9 at most, which
            // leaves room for rounding.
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

    [Fact]
    public void In_autumn_a_lawn_only_fades_though_leaves_of_the_same_green_turn()
    {
        var green = SKColor.Parse("#5f9f34");
        using var scene = new SKBitmap(128, 64);
        for (var y = 0; y < scene.Height; y++)
        {
            // The left half is one even green. The right half is a checkerboard of 2 by 2 blocks
            // in two greens, which passes for foliage.
            for (var x = 0; x < scene.Width; x++)
                scene.SetPixel(x, y, x < 64 || (x / 2 + y / 2) % 2 == 0 ? green : SKColor.Parse("#3c6a20"));
        }

        LandColors.ForScenes(LandLook.Autumn)!.Apply(scene);

        // Both points have the same green before the change: at (104, 32), 52 + 16 = 68 is even. A
        // different result can therefore come only from their surroundings.
        var (lawn, leaf) = (scene.GetPixel(20, 32), scene.GetPixel(104, 32));
        Assert.True(lawn.Green >= lawn.Red, $"The lawn is {lawn}.");
        Assert.True(leaf.Red > leaf.Green * 1.2, $"The leaf is {leaf}.");
        Assert.Equal(lawn, scene.GetPixel(2, 2));
    }
}
