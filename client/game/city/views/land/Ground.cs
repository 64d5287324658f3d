/*
 * Paints the rectangle of the land in two ways: `Cover` repeats a tile at its own size, while
 * `Spread` stretches one picture to fit. A null picture is skipped. `DrawHaze` is a separate call,
 * so other things can be drawn between the ground and the haze.
 */
using SkiaSharp;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>Draws what covers the whole land: grass and moss below everything else, and haze over distant land.</summary>
internal sealed class Ground(Rect land, AssetResolution quality)
{
    private const float ForestShare = 0.4f;

    private readonly Sprite?
        grass = CityPictures.LoadFar("ground/grass", quality), forest = CityPictures.LoadFar("ground/forest", quality),
        patches = CityPictures.Load("ground/patches", quality), haze = CityPictures.Load("ground/haze", quality);

    public void Draw(Painter painter, Color tint)
    {
        // Later pictures lie on earlier ones, so the forest must follow the grass to mix with it.
        Cover(painter, grass, tint);
        Cover(painter, forest, tint.WithAlpha(ForestShare));
        Spread(painter, patches, tint);
    }

    public void DrawHaze(Painter painter, Color tint) => Spread(painter, haze, tint);

    private void Spread(Painter painter, Sprite? sprite, Color tint)
    {
        if (sprite is not { Bounds: var size })
            return;
        // Scaling also moves the picture's corner, so the shift undoes that. With land from -50 to
        // 50 and a picture from 0 to 10, the scale is 10 and the shift -50.
        var stretched = Matrix3x2.CreateScale(land.Size / size.Size);
        painter.DrawSprite(sprite, stretched * Matrix3x2.CreateTranslation(land.Min - size.Min * land.Size / size.Size), tint);
    }

    private void Cover(Painter painter, Sprite? tiled, Color tint)
    {
        if (tiled is not { Bounds: var tile })
            return;
        var whole = new SKRect(land.XMin, land.YMin, land.XMax, land.YMax);
        // The tile's top is `YMax` because y points up in the world, but down in Skia.
        painter.Tile(tiled.Texture, tiled.Source, whole, new SKRect(tile.XMin, tile.YMax, tile.XMax, tile.YMin), tint);
    }
}
