namespace Tessary.World.Features;

/// <summary>A tool that clears cells. The player uses it on one cell, and its shapes say which cells it clears.</summary>
internal sealed record TileTool(string Id, int Gift, params string[] Shapes)
{
    private const int Radius = 1;

    public static readonly TileTool[] All =
    [
        new("tile_event_tool_single", 6, "target"),
        new("tile_event_tool_column", 1, "target", "column_up", "column_down"),
        new("tile_event_tool_adjacent", 1, "target", "radius"),
    ];

    /// <summary>The rules by which the client shows what the tool would clear.</summary>
    public TileEventToolVO Record => new()
    {
        id = Id,
        targetConstraints = [new TileEventToolBoolConstraintVO { type = "active", value = true },
            Word("state", TileCell.Clearable)],
        selectionConstraints =
        [
            Word("state", TileCell.Clearable),
            Word("blocking_state", TileCell.Blocked),
            new TileEventToolIntConstraintVO { type = "radius", value = Radius },
            .. Shapes.Select(shape => Word("position", shape)),
        ],
    };

    public IEnumerable<(int X, int Y)> Reach(TileBoard board, int x, int y) => Shapes.SelectMany(shape => shape switch
    {
        "column_up" => Line(board, x, y, -1),
        "column_down" => Line(board, x, y, 1),
        "radius" => TileBoard.Around(x, y, Radius).Where(at => board.Find(at.X, at.Y) is not null),
        _ => [(x, y)],
    });

    private static IEnumerable<(int X, int Y)> Line(TileBoard board, int x, int y, int step)
    {
        for (y += step; board.Find(x, y) is { State: not TileCell.Blocked }; y += step)
            yield return (x, y);
    }

    private static TileEventToolStringConstraintVO Word(string type, string value) => new() { type = type, value = value };
}
