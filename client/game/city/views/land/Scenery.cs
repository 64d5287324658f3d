using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>The pictures of everything on the land, such as rocks and plants, from the back to the front.</summary>
internal sealed class Scenery(AssetResolution quality, SeasonAsset? season)
{
    private readonly List<Picture> pictures = [];

    /// <param name="sprite">The picture. Null if there is none.</param>
    /// <param name="position">The position of the picture's anchor in the world.</param>
    /// <param name="scale">The scale of the picture.</param>
    /// <param name="far">A coarse version, which is drawn instead as long as it has enough pixels. Null if there is none.</param>
    public void Add(Sprite? sprite, Vector2 position, float scale = 1, Sprite? far = null)
    {
        var placement = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(position);
        if (sprite is not null)
            pictures.Add(new Picture(sprite, far, placement, sprite.Bounds.Transformed(placement)));
    }

    /// <summary>Adds plants and their shadows. Some plants are replaced by others, depending on the season.</summary>
    public void Plant(IEnumerable<Woods.Plant> plants)
    {
        List<Woods.Plant> sorted = [.. plants.OrderByDescending(plant => plant.Position.Y)];
        var sprites = sorted.Select(plant => plant.Kind).Distinct().ToDictionary(
            kind => kind, kind => CityPictures.Load("scenery/" + (season?.Plants.GetValueOrDefault(kind) ?? kind), quality));
        var shadows = sprites.ToDictionary(entry => entry.Key, entry => CityPictures.ShadowOf(entry.Value));
        pictures.EnsureCapacity(pictures.Count + 2 * sorted.Count);
        sorted.ForEach(plant => Add(shadows[plant.Kind], plant.Position, plant.Scale));
        sorted.ForEach(plant => Add(sprites[plant.Kind], plant.Position, plant.Scale));
    }

    public void Draw(Painter painter, Color tint)
    {
        var visible = painter.Visible;
        var density = painter.PixelsPerUnit;
        foreach (var (sprite, far, placement, area) in pictures)
        {
            if (area.Overlaps(visible))
                painter.DrawSprite(far?.PixelsPerUnit >= density ? far : sprite, placement, tint);
        }
    }

    private readonly record struct Picture(Sprite Sprite, Sprite? Far, Matrix3x2 Placement, Rect Area);
}
