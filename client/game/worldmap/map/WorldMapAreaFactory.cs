using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Creates the areas of the world map, and calculates which cells belong to each area.</summary>
public sealed class WorldMapAreaFactory
{
    private int columnCount = 3, rowCount = 3;

    public void UpdateSize(int columns, int rows) => (columnCount, rowCount) = (Math.Max(columns, 1), Math.Max(rows, 1));

    public OffsetCoordinate GetAreaPosition(OffsetCoordinate provincePosition) =>
        new(Floor(provincePosition.Q, columnCount), Floor(provincePosition.R, rowCount));

    /// <summary>Returns the position of the area that contains a point of the world.</summary>
    public OffsetCoordinate GetAreaPosition(Vector2 position) => GetAreaPosition(HexGridUtils.GetCellPosition(position));

    /// <summary>Returns all cells of an area, column by column.</summary>
    public IEnumerable<OffsetCoordinate> GetProvincesForArea(OffsetCoordinate cellPosition)
    {
        for (var column = 0; column < columnCount; column++)
        {
            for (var row = 0; row < rowCount; row++)
                yield return new OffsetCoordinate(cellPosition.Q * columnCount + column, cellPosition.R * rowCount + row);
        }
    }

    /// <summary>The record's id must be a position, such as "0,-1". Otherwise reports an error and returns null.</summary>
    public WorldMapArea? CreateWorldMapArea(WorldMapAreaVO worldMapAreaVO)
    {
        try
        {
            return new WorldMapArea(worldMapAreaVO.id ?? "");
        }
        catch (FormatException exception)
        {
            ErrorTracking.RecordException("WorldMapAreaFactoryErrorCreatingWorldMap", "Error creating worldmap area", exception);
            return null;
        }
    }

    public VirtualWorldMapArea CreateVirtualWorldMapArea(OffsetCoordinate cellPosition) => new(cellPosition);

    private static int Floor(int cell, int count) => (cell - MathUtils.Mod(cell, count)) / count;
}
