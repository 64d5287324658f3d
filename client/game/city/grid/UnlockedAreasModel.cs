/*
 * Keeps the unlocked land as a list of rectangles, and finds out whether a cell lies on it or
 * which unlocked cell is nearest. Start-up data replaces the list, and single areas can be added
 * later. Both changes fire the signal only after the list is complete, so listeners read the new
 * state.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Grid;

public interface IUnlockedAreasModel
{
    IReadOnlyList<UnlockedArea> GetAllUnlockedAreas();

    bool IsGridPositionWithinUnlockedAreas(GridPosition position);

    /// <summary>Returns the unlocked cell that is nearest to the position, or an unset position if no land is unlocked.</summary>
    GridPosition FindClosestUnlockedTile(GridPosition position);
}

public interface IUnlockedAreasModelSetters
{
    /// <summary>Replaces all areas.</summary>
    void UpdateUnlockedAreasWithVOs(List<CityMapUnlockedAreaVO>? newAreas);

    void AddUnlockedArea(UnlockedArea area);
}

public sealed class UnlockedAreasModel(CityUnlockedAreasChangedSignal.Trigger changed)
    : InvalidatableModel, IUnlockedAreasModel, IUnlockedAreasModelSetters
{
    private readonly List<UnlockedArea> areas = [];

    public IReadOnlyList<UnlockedArea> GetAllUnlockedAreas() => areas;

    public bool IsGridPositionWithinUnlockedAreas(GridPosition position)
    {
        foreach (var area in areas)
        {
            if (area.IsPositionInsideArea(position))
                return true;
        }

        return false;
    }

    /// <summary>
    /// Each area first limits the position to its own cells, and the shortest distance then wins.
    /// For an area from (0, 0) with 5 by 5 cells, (7, 2) becomes (4, 2), at a distance of 3.
    /// </summary>
    public GridPosition FindClosestUnlockedTile(GridPosition position) => areas.Count == 0
        ? GridPosition.UnsetPosition
        : areas.Select(area => area.FindClosestTileInsideArea(position)).MinBy(cell => (cell - position).Magnitude);

    public void UpdateUnlockedAreasWithVOs(List<CityMapUnlockedAreaVO>? newAreas)
    {
        areas.Clear();
        // A null list counts as empty, so all land is locked afterwards.
        areas.AddRange((newAreas ?? []).Select(record => new UnlockedArea(record)));
        changed.Fire();
    }

    public void AddUnlockedArea(UnlockedArea area)
    {
        if (areas.Contains(area))
            return;
        areas.Add(area);
        changed.Fire();
    }

    /// <summary>
    /// Does not fire the signal, unlike the other changes.
    /// </summary>
    public override void Invalidate() => areas.Clear();
}
