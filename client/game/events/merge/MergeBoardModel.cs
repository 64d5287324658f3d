/*
 * Keeps the pieces on the merge board and the event's orders, and announces changes through
 * triggers. SetCells loads a whole board, UpdateCells applies changes from the server, and
 * AddPlaceholderCell reserves a position until UpdateCells or Restore removes the mark. Each of
 * them assigns the finished dictionary before it fires, so that listeners read the new state.
 * Positions are counted from 1 up to the total of the cell order.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Merge;

public interface IMergeBoardModelDataManipulator
{
    /// <summary>Replaces the whole board.</summary>
    void SetCells(List<MergeEventCellVO>? cells);

    /// <summary>Changes these cells and removes all placeholders.</summary>
    void UpdateCells(List<MergeEventCellVO>? cells);

    /// <summary>Marks the position where a new piece will appear once the server has answered.</summary>
    void AddPlaceholderCell(int position);

    /// <summary>Returns to the server's last state: removes placeholders, and shows every piece in its place.</summary>
    void Restore();

    void UpdateOrders(List<MergeEventOrderVO>? orders);
}

public interface IMergeBoardModelDataProvider
{
    IReadOnlyDictionary<int, MergeBoardCell> GetCells();

    /// <summary>The lowest free position; -1 on a full board.</summary>
    int GetNextPosition();

    bool HasCompatibleMergeables();

    MergeBoardCell? GetCellAtPosition(int positionId);

    IReadOnlyList<MergeEventOrder> GetOrders();

    /// <summary>The positions of the pieces that the player would hand over for the order, lowest first.</summary>
    List<int> GetCellsForOrder(string chestId);
}

/// <summary>The client's copy of the merge board. After each change, <see cref="GetCells"/> returns a new dictionary.</summary>
public sealed class MergeBoardModel(
    ICellOrderConfigDataProvider cellOrder, IChestConditionsModelDataProvider conditions,
    MergeBoardCellsInitializedSignal.Trigger initialized, MergeBoardCellsUpdatedSignal.Trigger updated,
    MergeBoardCellsPlaceholderAddedSignal.Trigger placeholderAdded, MergeBoardOrdersUpdatedSignal.Trigger ordersUpdated)
    : InvalidatableModel, IMergeBoardModelDataManipulator, IMergeBoardModelDataProvider
{
    /// <summary>
    /// Returned when no position is free, and also used by the bin, which is no cell.
    /// </summary>
    public const int INVALID_POSITION_ID = -1;

    private Dictionary<int, MergeBoardCell> cells = [];
    private IReadOnlyList<MergeEventOrder> orders = [];

    public void SetCells(List<MergeEventCellVO>? cells)
    {
        Dictionary<int, MergeBoardCell> board = [];
        foreach (var vo in cells ?? [])
            board[vo.position] = new MergeBoardCell(vo.position, vo.content);
        this.cells = board;
        initialized.Fire([.. board.Keys]);
    }

    public void UpdateCells(List<MergeEventCellVO>? cells)
    {
        var board = WithoutPlaceholders();
        List<int> changed = [];
        foreach (var vo in cells ?? [])
        {
            // Removing first lets Add below replace an occupied cell without a duplicate key
            // error, and clears the cell if its new content is marked as empty.
            board.Remove(vo.position);
            if (MergeBoardCell.IsCellMarkedAsEmpty(vo.content))
                continue;
            board.Add(vo.position, new MergeBoardCell(vo.position, vo.content));
            // The signal lists only positions that received content; emptied ones show up only in
            // GetCells.
            changed.Add(vo.position);
        }

        this.cells = board;
        updated.Fire(changed);
    }

    public void AddPlaceholderCell(int position)
    {
        // Works on a copy, so a dictionary handed out earlier stays unchanged. The position should
        // be free, as GetNextPosition returns it: a piece there would be overwritten, and Restore
        // could not bring it back.
        cells = new(cells) { [position] = MergeBoardCell.Placeholder(position) };
        placeholderAdded.Fire(position);
    }

    public void Restore()
    {
        cells = WithoutPlaceholders();
        // The empty list names no position as new, but listeners still refresh.
        initialized.Fire([]);
    }

    public void UpdateOrders(List<MergeEventOrderVO>? orders)
    {
        // Replaces all orders; null leaves none.
        this.orders = [.. (orders ?? []).Select(vo => new MergeEventOrder(vo))];
        ordersUpdated.Fire();
    }

    public IReadOnlyDictionary<int, MergeBoardCell> GetCells() => cells;

    public int GetNextPosition()
    {
        // Without a cell order the total is 0, so the loop is skipped and the board counts as
        // full. Placeholders count as taken: with entries at 1, 2 and 4, the result is 3.
        var total = cellOrder.GetCurrentConfig()?.TotalCells ?? 0;
        for (var position = 1; position <= total; position++)
        {
            if (!cells.ContainsKey(position))
                return position;
        }

        return INVALID_POSITION_ID;
    }

    /// <summary>
    /// One pair of cells with equal content is enough.
    /// </summary>
    public bool HasCompatibleMergeables() => cells.Values.GroupBy(cell => cell.Content).Any(equal => equal.Count() > 1);

    public MergeBoardCell? GetCellAtPosition(int positionId) => cells.GetValueOrDefault(positionId);

    public IReadOnlyList<MergeEventOrder> GetOrders() => orders;

    public List<int> GetCellsForOrder(string chestId)
    {
        var wanted = conditions.GetMergeableConditionsFromOrder(chestId);
        List<int> taken = [];
        for (var position = 1; position <= (cellOrder.GetCurrentConfig()?.TotalCells ?? 0); position++)
        {
            // Finds the first open condition that this piece meets, ignoring case; a position
            // without a cell gives -1.
            var index = cells.TryGetValue(position, out var cell)
                ? wanted.FindIndex(condition => condition.MergeableId.Equals(cell.Content, StringComparison.OrdinalIgnoreCase))
                : -1;
            if (index < 0)
                continue;
            // Each piece uses up one condition. If A, A and B are wanted and positions 1, 3 and 4
            // hold A, then 1 and 3 are taken and 4 is left. A result shorter than the list of
            // conditions means that pieces are still missing.
            wanted.RemoveAt(index);
            taken.Add(position);
        }

        return taken;
    }

    public override void Invalidate() => cells = [];

    private Dictionary<int, MergeBoardCell> WithoutPlaceholders() =>
        new(cells.Where(cell => !cell.Value.IsPlaceholder));
}
