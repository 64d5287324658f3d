namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Returns all cells within a tool's reach, including cells that are already clear.</summary>
public delegate IEnumerable<ITileEventCell> TileEventToolShape(ITileEventCell target);

public interface ITileEventTool
{
    /// <summary>Also the id of the resource that counts the player's tools of this kind.</summary>
    string Id { get; }

    /// <summary>Whether the tool would clear anything if the player dropped it on this cell.</summary>
    bool CanPlace(ITileEventCell cell);

    /// <summary>Returns the cells that the tool clears if the player drops it on the target.</summary>
    IReadOnlyList<ITileEventCell> GetAffectedCells(ITileEventCell? target);

    /// <summary>Returns the cells within the tool's reach, or none if dropping the tool on the target clears nothing.</summary>
    IReadOnlyList<ITileEventCell> GetPotentiallyAffectedCells(ITileEventCell? target);
}

/// <param name="targetConstraints">Conditions for the cell on which the player drops the tool.</param>
/// <param name="selectionConstraints">Conditions for each cell that the tool clears.</param>
public sealed class TileEventTool(
    string id, IReadOnlyList<Predicate<ITileEventCell>> targetConstraints,
    IReadOnlyList<Predicate<ITileEventCell>> selectionConstraints, IReadOnlyList<TileEventToolShape> shapes) : ITileEventTool
{
    public string Id => id;

    public bool CanPlace(ITileEventCell cell) => GetAffectedCells(cell).Count > 0;

    public IReadOnlyList<ITileEventCell> GetAffectedCells(ITileEventCell? target) =>
        [.. Reach(target).Where(cell => selectionConstraints.All(holds => holds(cell)))];

    public IReadOnlyList<ITileEventCell> GetPotentiallyAffectedCells(ITileEventCell? target) =>
        GetAffectedCells(target).Count > 0 ? [.. Reach(target)] : [];

    private IEnumerable<ITileEventCell> Reach(ITileEventCell? target) =>
        target is not null && targetConstraints.All(holds => holds(target))
            ? shapes.SelectMany(shape => shape(target)).Distinct()
            : [];
}
