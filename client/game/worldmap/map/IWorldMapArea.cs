namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A rectangle of cells. The server sends the world map area by area.</summary>
public interface IWorldMapArea
{
    string Id { get; }

    /// <summary>The column and row of the area among all areas, not of a cell.</summary>
    OffsetCoordinate CellPosition { get; }
}
