using Tessary.Client.Game.City.Cameras;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>Grows random plants on the locked land inside the map. A city has the same plants at every visit.</summary>
public sealed class CityDecorations(DecorationLibrary highDecorations, DecorationLibrary lowDecorations)
{
    private const float RANDOM_OFFSET_RANGE = 0.2f;

    private const int Rows = 5, Columns = 4;

    private readonly RandomSource random = new();

    /// <param name="arePlotsBare">Whether land that is for sale stays without plants, so that the player can see it.</param>
    public List<Woods.Plant> Grow(IEnumerable<CityDecorationRegion> regions, int playerId, bool arePlotsBare) =>
    [
        .. regions.Where(region => !(arePlotsBare && region.RegionType == CityDecorationRegion.Type.Expansion))
            .SelectMany(region => GenerateSprites(region, playerId == 0 ? 1 : playerId)),
    ];

    private IEnumerable<Woods.Plant> GenerateSprites(CityDecorationRegion region, int playerSeed)
    {
        random.Seed(unchecked(region.Location.GetHashCode() * playerSeed));
        var library = region.IsLow ? lowDecorations : highDecorations;
        for (var i = 0; i < Rows * Columns; i++)
        {
            var (row, column) = (i / Columns, i % Columns);
            // The plant's position in cells, relative to the top corner of the region.
            var place = new Vector2(column * 1.25f + (row % 2 == 0 ? 0.3f : 0.9f), row + 0.4f);
            var offset = random.InsideUnitCircle() * RANDOM_OFFSET_RANGE;
            if (library.GetRandomSpriteId(random) is { } id)
                yield return new Woods.Plant(
                    id, SceneProjectionHelper.GetWorldPosition(region.Location.ToVector() + place) + offset, 1);
        }
    }
}
