namespace Tessary.Client.Game.City.Grid;

public interface IUnlockedAreasModel
{
    IReadOnlyList<UnlockedArea> GetAllUnlockedAreas();

    bool IsGridPositionWithinUnlockedAreas(GridPosition position);

    /// <summary>The earlier area wins a tie; unset while nothing is unlocked.</summary>
    GridPosition FindClosestUnlockedTile(GridPosition position);
}
