namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A rectangle of cells. The server sends the world map area by area.</summary>
public interface IWorldMapArea
{
    string Id { get; }

    /// <summary>The position in the grid of areas, not in the grid of cells.</summary>
    OffsetCoordinate CellPosition { get; }
}
