namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Cells that a tool reaches from the one it is dropped on, clearable or not.</summary>
public delegate IEnumerable<ITileEventCell> TileEventToolShape(ITileEventCell target);

public interface ITileEventTool
{
    /// <summary>The name of the resource that counts the player's tools of this kind.</summary>
    string Id { get; }

    /// <summary>Whether the tool does anything there.</summary>
    bool CanPlace(ITileEventCell cell);

    /// <summary>What a drop on that cell clears.</summary>
    IReadOnlyList<ITileEventCell> GetAffectedCells(ITileEventCell? target);

    /// <summary>All cells within the tool's reach; empty if a drop there would clear nothing.</summary>
    IReadOnlyList<ITileEventCell> GetPotentiallyAffectedCells(ITileEventCell? target);
}

/// <param name="targetConstraints">What must hold for the cell that it is dropped on.</param>
/// <param name="selectionConstraints">What must hold for each cell that it clears.</param>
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
