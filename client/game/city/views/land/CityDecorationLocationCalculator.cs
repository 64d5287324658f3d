/*
 * Divides the map into square blocks and describes the locked ones, so that plants can be chosen
 * for them. Each block is judged by its first cell and by cells near it, which tell whether it is
 * for sale, at the map's edge or next to unlocked land. Nothing is cached, so call it again after
 * the unlocked areas change.
 */
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Views.Land;

public sealed class CityDecorationLocationCalculator(ICityMapSizeModel mapSize, IExpansionModelDataProvider expansions)
{
    private const int Block = ExpansionUnlockedArea.EXPANSION_SIZE;

    /// <summary>Returns all locked blocks of land, sorted by X and then by Y.</summary>
    public List<CityDecorationRegion> GetSurroundingDecorationLocations(IUnlockedAreasModel unlockedAreas)
    {
        var (width, height) = (mapSize.GetWidth(), mapSize.GetHeight());
        var plots = expansions.GetExpansionLocations().ToHashSet();
        List<CityDecorationRegion> regions = [];
        for (var x = 0; x < width; x += Block)
        {
            for (var y = 0; y < height; y += Block)
            {
                // One cell stands for the whole block, which relies on land being unlocked in
                // whole blocks.
                if (IsUnlocked(x, y))
                    continue;
                var top = IsUnlocked(x + 1, y + 1);
                // The last block counts as border only if the map's size is a multiple of Block: a
                // width of four blocks gives starts at 0, 1, 2 and 3 blocks, and the last equals
                // width - Block. The left flag looks at the previous block in Y and the next in X,
                // the right flag at the opposite two, and top sets both.
                regions.Add(new CityDecorationRegion(
                    new GridPosition(x, y),
                    plots.Contains(new GridPosition(x, y))
                    ? CityDecorationRegion.Type.Expansion : CityDecorationRegion.Type.OpenField,
                    IsTouchingBorder: x == 0 || y == 0 || x == width - Block || y == height - Block,
                    IsTouchingImportantAreaTop: top,
                    IsTouchingImportantAreaTopLeft: top || IsUnlocked(x + 1, y) || IsUnlocked(x + 1, y - Block)
                    || IsUnlocked(x + Block, y),
                    IsTouchingImportantAreaTopRight: top || IsUnlocked(x, y + 1) || IsUnlocked(x - Block, y + 1)
                    || IsUnlocked(x, y + Block)));
            }
        }

        return regions;

        bool IsUnlocked(int x, int y) => unlockedAreas.IsGridPositionWithinUnlockedAreas(new GridPosition(x, y));
    }
}
