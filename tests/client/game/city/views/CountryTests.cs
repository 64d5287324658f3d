/*
 * Compares the stored outline picture with the land pieces it is meant to describe, cell by cell.
 * The pieces are the measure: a new outline is drawn from them during the comparison, and if any
 * cell differs it is written to the temp folder and named in the failure message.
 */
using SkiaSharp;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Tests.Game;

/// <summary>What grows around the city must not stand in a river.</summary>
public class CountryTests
{
    private const int Side = 256;

    [Fact]
    public void The_outline_has_a_pixel_for_each_cell_that_the_country_covers()
    {
        using var host = new HeadlessHost();
        var isCountry = Country.Within(host.Stage.Assets.Load<Sprite>("city/landscape/outline")!);
        var country = Country.Load(AssetResolution.Highest);
        using var outline = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul);
        var differences = 0;
        for (var y = 0; y < Side; y++)
        {
            for (var x = 0; x < Side; x++)
            {
                // Pixels map to cell centres around the origin: x = 0 gives -127.5 and x = 128
                // gives 0.5. Without the half, points would lie on the borders between cells.
                var cell = new Vector2(x - Side / 2 + 0.5f, y - Side / 2 + 0.5f);
                var isCovered = country.Exists(piece => piece.Near.Covers(SceneProjectionHelper.GetWorldPosition(cell)));
                outline.SetPixel(x, y, isCovered ? SKColors.Black : SKColors.Transparent);
                if (isCountry(cell) != isCovered)
                    differences++;
            }
        }

        if (differences == 0)
            return;
        var file = Path.Combine(Path.GetTempPath(), "outline.png");
        File.WriteAllBytes(file, outline.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        Assert.Fail($"{differences} cells differ. Replace content/sprites/city/landscape/outline.png by {file}.");
    }
}
