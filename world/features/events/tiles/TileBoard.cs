namespace Tessary.World.Features;

/// <summary>A player's board of cells, which moves on when the player reaches the right edge.</summary>
internal sealed class TileBoard
{
    public const int Width = 9, Height = 5;

    /// <summary>How many columns stay when the board moves on.</summary>
    public const int Kept = 3;

    /// <summary>The x coordinate of the leftmost column.</summary>
    public int First { get; set; }

    /// <summary>The columns from left to right, each from top to bottom.</summary>
    public List<List<TileCell>> Columns { get; set; } = [];

    public int Last => First + Columns.Count - 1;

    public TileCell? Find(int x, int y) =>
        x >= First && x <= Last && y is >= 0 and < Height ? Columns[x - First][y] : null;

    public static TileBoard Lay(TileTheme theme, Random chance)
    {
        var board = new TileBoard();
        board.Extend(theme, Width, chance);
        board.Columns[0].ForEach(cell => cell.IsActive = true);
        return board;
    }

    /// <summary>
    /// Uses a tool on a cell, and returns the cells that it has cleared. The player can then clear neighbouring cells, too.
    /// </summary>
    public List<(int X, int Y)> Clear(TileTool tool, int x, int y)
    {
        if (Find(x, y) is not { IsActive: true, State: TileCell.Clearable })
            return [];
        List<(int X, int Y)> cleared = [
            .. tool.Reach(this, x, y).Distinct().Where(at => Find(at.X, at.Y)!.State == TileCell.Clearable)];
        foreach (var (cx, cy) in cleared)
        {
            Find(cx, cy)!.State = TileCell.Clear;
            foreach (var (nx, ny) in Around(cx, cy, 1))
                Find(nx, ny)?.IsActive = true;
        }

        return cleared;
    }

    /// <summary>Moves the board to the right, and returns the columns that were removed on the left.</summary>
    public List<List<TileCell>> Advance(TileTheme theme, Random chance)
    {
        var left = Columns.GetRange(0, Width - Kept);
        Columns.RemoveRange(0, left.Count);
        First += left.Count;
        Extend(theme, left.Count, chance);
        foreach (var y in Enumerable.Range(0, Height).Where(y => Columns[Kept - 1][y].State == TileCell.Clear))
        {
            foreach (var (nx, ny) in Around(First + Kept - 1, y, 1))
                Find(nx, ny)?.IsActive = true;
        }

        return left;
    }

    public static IEnumerable<(int X, int Y)> Around(int x, int y, int radius) =>
        from dx in Enumerable.Range(-radius, 2 * radius + 1)
        from dy in Enumerable.Range(-radius, 2 * radius + 1)
        where (dx, dy) != (0, 0)
        select (x + dx, y + dy);

    public List<TileEventCellVO> Records(City city, int first, int last) =>
    [
        .. from x in Enumerable.Range(first, last - first + 1)
           from y in Enumerable.Range(0, Height)
           select Find(x, y)!.Record(city, x, y),
    ];

    private void Extend(TileTheme theme, int count, Random chance)
    {
        for (var i = 0; i < count; i++)
            Columns.Add(theme.NewColumn(isFirst: Last < First && First == 0, chance));
    }
}

internal sealed class TileCell
{
    public const string Clear = "clear", Clearable = "clearable", Blocked = "blocked";

    public string State { get; set; } = Clearable;

    /// <summary>The name of the picture that covers the cell.</summary>
    public string Cover { get; set; } = Clearable;

    public Reward? Reward { get; set; }

    /// <summary>Whether the player has come close enough to clear the cell, and to see its reward.</summary>
    public bool IsActive { get; set; }

    /// <summary>Whether the cell is marked as hiding a reward, even if the player is not close yet.</summary>
    public bool IsRevealed { get; set; }

    public TileEventCellVO Record(City city, int x, int y) => new()
    {
        x = x,
        y = y,
        state = State,
        assetName = State == Blocked ? Blocked : Cover,
        isActive = IsActive,
        isRevealed = IsRevealed && Reward is not null,
        reward = IsActive ? Reward?.Record(city) : null,
    };
}
