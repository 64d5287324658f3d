namespace Tessary.Client.Game.WorldMap;

/// <summary>The server hands the map out in rectangular areas of cells.</summary>
public sealed class WorldMapAreaFactory
{
    private int columnCount = 3, rowCount = 3;

    public void UpdateSize(int columns, int rows) => (columnCount, rowCount) = (columns, rows);

    public OffsetCoordinate GetAreaPosition(OffsetCoordinate cell) =>
        new((int)Math.Floor((double)cell.Q / columnCount), (int)Math.Floor((double)cell.R / rowCount));
}
