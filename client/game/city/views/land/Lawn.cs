/*
 * Copies the unlocked cells into a grid once, in the constructor, so land unlocked later needs a
 * new `Lawn`. `Has` answers from this copy, and `LayOn` finds the plots in it and adds their
 * pictures to the scenery.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>The lawn on the city's own land, and things that lie on it in some seasons, such as tracks in the snow.</summary>
internal sealed class Lawn
{
    private const int PlotSize = ExpansionUnlockedArea.EXPANSION_SIZE;

    private readonly bool[,] cells;

    public Lawn(IUnlockedAreasModel areas, int width, int height)
    {
        cells = new bool[width, height];
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
                cells[x, y] = areas.IsGridPositionWithinUnlockedAreas(new GridPosition(x, y));
        }
    }

    /// <summary>
    /// The casts turn negative numbers into huge ones, so one comparison rejects both sides: -1
    /// becomes 4294967295.
    /// </summary>
    public bool Has(int x, int y) => (uint)x < cells.GetLength(0) && (uint)y < cells.GetLength(1) && cells[x, y];

    public void LayOn(Scenery scenery, AssetResolution quality, SeasonAsset? season)
    {
        var plot = CityPictures.Load("ground/plot", quality);
        // Without a season the list is empty, and the loop below adds nothing.
        var litter = (season?.OnLawns ?? []).ConvertAll(kind => CityPictures.Load("scenery/" + kind, quality));
        var corners = FindPlots();
        // The scenery draws in the order of adding, so all plots come first. Otherwise a
        // neighbouring plot could cover litter.
        corners.ForEach(corner => scenery.Add(plot, SceneProjectionHelper.GetWorldPosition(corner)));
        for (var i = 0; i < corners.Count && litter.Count > 0; i++)
        {
            var (x, y) = (corners[i].X, corners[i].Y);
            var middle = SceneProjectionHelper.GetWorldPosition(x + PlotSize / 2f, y + PlotSize / 2f);
            scenery.Add(litter[(x + y * 3 / PlotSize) % litter.Count], middle);
        }
    }

    private List<GridPosition> FindPlots()
    {
        List<GridPosition> corners = [];
        for (var y = 0; y < cells.GetLength(1); y += PlotSize)
        {
            // Tests only the first cell of each plot. This relies on land being unlocked in whole
            // plots that start at multiples of `PlotSize`.
            for (var x = 0; x < cells.GetLength(0); x += PlotSize)
            {
                if (cells[x, y])
                    corners.Add(new GridPosition(x, y));
            }
        }

        return corners;
    }
}
