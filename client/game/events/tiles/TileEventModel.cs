/*
 * Stores the board's cells by column and changes them from server records. SetCells replaces the
 * board, AddColumns moves it to the right and UpdateCells changes existing cells in place. Each of
 * them fires its signal after the change, so listeners read the new state. The column number is
 * the dictionary key and the row is the index in the list, so the records must be sorted by
 * column, with the rows of each column in order from 0 without gaps.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>The board of a tile event. When new columns appear on the right, as many disappear on the left.</summary>
public interface ITileEventDataProvider
{
    IReadOnlyDictionary<int, List<TileEventCell>> GetTiles();

    /// <summary>Returns null if the position is outside the board.</summary>
    ITileEventCell? GetCellAt(int column, int row);

    /// <summary>Returns the cells of the square around the given cell, without the cell itself.</summary>
    List<ITileEventCell> GetNeighbours(ITileEventCell cell, int radius);

    int GetColumnHeight();

    /// <summary>
    /// Column numbers keep growing and are not counted from the left edge. After two columns are
    /// added to a board with columns 0 to 9, it has columns 2 to 11.
    /// </summary>
    int GetMaxColumn();

    int GetMinColumn();

    /// <summary>Whether a tool lies on a cleared cell, where the player can collect it.</summary>
    bool HasClearedToolRewardsOnBoard();
}

public interface ITileEventManipulator
{
    void SetCells(TileEventVO vo);

    /// <summary>Adds new columns at the right end of the board, and removes as many at the left end.</summary>
    void AddColumns(List<TileEventCellVO>? records);

    void UpdateCells(List<TileEventCellVO>? records);
}

public sealed class TileEventModel(
    IDefaultRewardVOConverter rewards, IResourceModelDataProvider resources, TileEventCellsSetSignal.Trigger cellsSet,
    TileEventCellsUpdatedSignal.Trigger cellsUpdated, TileEventCellColumnAddedSignal.Trigger columnAdded)
    : InvalidatableModel, ITileEventDataProvider, ITileEventManipulator
{
    private const string Clearable = "clearable";
    /// <summary>
    /// The highest suffix that CoverOf is meant to choose, starting from 1. The sprite resolver
    /// builds a path from the name, so each suffix needs its picture.
    /// </summary>
    private const int PlainCovers = 2;

    private readonly Dictionary<int, List<TileEventCell>> cells = [];
    private int minColumn, maxColumn, columnHeight;

    /// <summary>
    /// Returns the live dictionary and not a copy. Callers see later changes and must not modify
    /// the lists.
    /// </summary>
    public IReadOnlyDictionary<int, List<TileEventCell>> GetTiles() => cells;

    public ITileEventCell? GetCellAt(int column, int row) => Find(column, row);

    public List<ITileEventCell> GetNeighbours(ITileEventCell cell, int radius)
    {
        List<ITileEventCell> neighbours = [];
        for (var dx = -radius; dx <= radius; dx++)
        {
            for (var dy = -radius; dy <= radius; dy++)
            {
                // Positions outside the board give null and are skipped. Radius 1 finds up to 8
                // cells, but at most 3 in a corner, and radius 0 finds none.
                if (Find(cell.PosX + dx, cell.PosY + dy) is { } found && found != cell)
                    neighbours.Add(found);
            }
        }

        return neighbours;
    }

    public int GetColumnHeight() => columnHeight;

    public int GetMaxColumn() => maxColumn;

    public int GetMinColumn() => minColumn;

    public bool HasClearedToolRewardsOnBoard() => cells.Values.Any(column => column.Exists(cell =>
        cell is { State: TileEventCellState.CLEAR, Reward: ReceiveResourceReward { Resource.Type: var type } }
        && resources.IsResourceInResourceSet(type, ResourceSetId.TILE_EVENT_TOOLS)));

    public void SetCells(TileEventVO vo)
    {
        // An empty answer keeps the old board and fires no signal.
        if (vo?.cells is not { Count: > 0 } records)
        {
            ErrorTracking.RecordException("TileEventNoCellsReceived", "Received zero cells when requesting TileEventVo");
            return;
        }

        cells.Clear();
        var added = Convert(records);
        // The first and last records give the column range, which is right only if the records are
        // sorted by column.
        Add(added);
        (minColumn, maxColumn) = (added[0].PosX, added[^1].PosX);
        cellsSet.Fire();
    }

    public void AddColumns(List<TileEventCellVO>? records)
    {
        if (records is not { Count: > 0 })
            return;
        var added = Convert(records);
        // Counts columns and not records, so cells with x from 10 to 11 give 2, whatever the
        // number of rows.
        var count = added[^1].PosX - added[0].PosX + 1;
        List<ITileEventCell> removed = [];
        // Removes as many columns as are added, so the width stays the same. With columns 0 to 9
        // and a count of 2, columns 0 and 1 go and minColumn becomes 2. The removed cells are
        // passed on with the signal, as they can no longer be looked up.
        for (var i = 0; i < count; i++, minColumn++)
        {
            if (cells.Remove(minColumn, out var column))
                removed.AddRange(column);
        }

        Add(added);
        maxColumn = added[^1].PosX;
        columnAdded.Fire(count, removed);
    }

    public void UpdateCells(List<TileEventCellVO>? records)
    {
        Dictionary<(int X, int Y), ITileEventCell> updated = [];
        foreach (var record in records ?? [])
        {
            // The cell may have left the board on the left side since the server sent the record.
            if (Find(record.x, record.y) is not { } cell)
                continue;
            // The cover is not passed on, so an update does not repeat the random choice of a
            // picture. If a position comes twice, both records are applied in order, and the
            // repetition is only logged.
            cell.UpdateCell(
                TileEventCellStateHelper.FromString(record.state), RewardOf(record), record.isActive, record.isRevealed);
            if (!updated.TryAdd((cell.PosX, cell.PosY), cell))
                ErrorTracking.Log($"CellPosition {(cell.PosX, cell.PosY)} received twice in one update");
        }

        cellsUpdated.Fire(updated);
    }

    public override void Invalidate()
    {
        cells.Clear();
        (minColumn, maxColumn) = (0, 0);
    }

    /// <summary>
    /// The row needs both checks, because a list throws on a bad index, while a missing column is
    /// just not found. Tool shapes rely on the null to stop at the edge.
    /// </summary>
    private TileEventCell? Find(int column, int row) =>
        row >= 0 && cells.TryGetValue(column, out var found) && row < found.Count ? found[row] : null;

    private IReward? RewardOf(TileEventCellVO record) => record.reward is null ? null : rewards.Convert(record.reward);

    private List<TileEventCell> Convert(List<TileEventCellVO> records)
    {
        // The largest row of the latest records sets the height, so rows 0 to 4 give 5. Max throws
        // on an empty list, which both callers rule out first.
        columnHeight = records.Max(record => record.y) + 1;
        return records.ConvertAll(record => new TileEventCell(
            record.x, record.y, RewardOf(record), TileEventCellStateHelper.FromString(record.state), CoverOf(record),
            record.isActive, record.isRevealed));
    }

    private void Add(List<TileEventCell> added)
    {
        foreach (var cell in added)
        {
            if (!cells.TryGetValue(cell.PosX, out var column))
                cells[cell.PosX] = column = [];
            column.Add(cell);
        }
    }

    /// <summary>The picture that covers the cell. If the server leaves the choice open, chooses a plain picture.</summary>
    private static string CoverOf(TileEventCellVO record) => record.assetName == Clearable
        ? $"{Clearable}_{Stage.Current.Get<RandomSource>().Range(1, PlainCovers + 1)}"
        : record.assetName;
}
