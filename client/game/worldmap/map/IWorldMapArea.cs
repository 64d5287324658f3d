namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A rectangle of cells, in which the server hands out the map.</summary>
public interface IWorldMapArea
{
    string Id { get; }

    /// <summary>The place among the areas, not a cell.</summary>
    OffsetCoordinate CellPosition { get; }
}
