/*
 * Turns tool records into tools whose rules run against the current board. Target constraints
 * become conditions for the cell under the tool, and selection constraints become both conditions
 * for the cleared cells and shapes that give the reach. The shapes ask the board only when a tool
 * is evaluated, so they stay valid while columns come and go.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Tiles;

public interface ITileEventToolConfigDataProvider
{
    ITileEventTool? GetToolForId(string id);
}

public interface ITileEventToolConfigManipulator
{
    /// <summary>
    /// Adds tools and their rules. If several tools have the same id, only the first one is kept. Unknown rules are ignored.
    /// </summary>
    void SetToolConfigs(List<TileEventToolVO> tools);
}

/// <summary>The tools of the tile events, with the rules for which cells each tool can clear.</summary>
public sealed class TileEventToolConfigModel(ITileEventDataProvider board)
    : InvalidatableModel, ITileEventToolConfigDataProvider, ITileEventToolConfigManipulator
{
    private readonly Dictionary<string, TileEventTool> tools = [];

    public ITileEventTool? GetToolForId(string id) => tools.GetValueOrDefault(id);

    public void SetToolConfigs(List<TileEventToolVO> tools)
    {
        foreach (var vo in tools)
        {
            // The selection constraints are read twice, and each parser skips the records that
            // belong to the other.
            this.tools.TryAdd(vo.id, new TileEventTool(
                vo.id, ParseConditions(vo.targetConstraints), ParseConditions(vo.selectionConstraints),
                ParseShapes(vo.selectionConstraints)));
        }
    }

    public override void Invalidate() => tools.Clear();

    /// <summary>
    /// OfType drops the nulls of unknown records. An empty list of conditions accepts every cell.
    /// </summary>
    private static List<Predicate<ITileEventCell>> ParseConditions(List<AbstractToolConstraintVO> records) =>
        [.. records.Select(ParseCondition).OfType<Predicate<ITileEventCell>>()];

    private static Predicate<ITileEventCell>? ParseCondition(AbstractToolConstraintVO record) => record switch
    {
        TileEventToolBoolConstraintVO { type: TileEventToolConstants.ACTIVE_CONSTRAINT, value: var isActive } =>
            cell => cell.IsActive == isActive,
        TileEventToolStringConstraintVO { type: TileEventToolConstants.STATE_CONSTRAINT, value: var state } => IsIn(state),
        _ => null,
    };

    private static Predicate<ITileEventCell> IsIn(string name)
    {
        var state = TileEventCellStateHelper.FromString(name);
        return cell => cell.State == state;
    }

    private List<TileEventToolShape> ParseShapes(List<AbstractToolConstraintVO> records)
    {
        var words = records.OfType<TileEventToolStringConstraintVO>().ToList();
        // The first blocking state applies to both column directions. Without one, a line runs to
        // the edge of the board.
        var blocker = words.Find(record => record.type == TileEventToolConstants.BLOCKING_STATE_CONSTRAINT)
            is { value: var state }
            ? IsIn(state)
            : null;
        var radius = records.OfType<TileEventToolIntConstraintVO>()
            .FirstOrDefault(record => record.type == TileEventToolConstants.RADIUS)?.value;
        return
        [
            .. words.Where(record => record.type == TileEventToolConstants.POSITION_CONSTRAINT)
                .Select(record => ParseShape(record.value, blocker, radius)).OfType<TileEventToolShape>(),
        ];
    }

    /// <summary>
    /// Rows are numbered downwards, so up is step -1. The column shapes leave out the target, which
    /// needs its own position record. A radius shape without a radius value is dropped.
    /// </summary>
    private TileEventToolShape? ParseShape(string name, Predicate<ITileEventCell>? blocker, int? radius) => name switch
    {
        TileEventToolConstants.TARGET_POSITION_CONSTRAINT => target => [target],
        TileEventToolConstants.COLUMN_UP => target => Line(target, -1, blocker),
        TileEventToolConstants.COLUMN_DOWN => target => Line(target, 1, blocker),
        TileEventToolConstants.RADIUS when radius is { } reach => target =>
            board.GetNeighbours(target, reach).Where(cell => cell.State != TileEventCellState.BLOCKED),
        _ => null,
    };

    /// <summary>
    /// Starts next to the target and ends before the blocking cell or the edge. From row 2 with
    /// step -1, it returns rows 1 and 0, but only row 1 if row 0 blocks.
    /// </summary>
    private IEnumerable<ITileEventCell> Line(ITileEventCell start, int step, Predicate<ITileEventCell>? blocker)
    {
        for (var y = start.PosY + step; board.GetCellAt(start.PosX, y) is { } cell && blocker?.Invoke(cell) != true; y += step)
            yield return cell;
    }
}
