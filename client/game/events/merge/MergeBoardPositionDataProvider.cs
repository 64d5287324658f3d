/*
 * Translates between position ids and x/y coordinates of the merge board. Order in the current
 * config lists the position ids row by row, so index i stands for column i % Width and row i /
 * Width. Without a config, both directions return their invalid marker and record nothing.
 */
namespace Tessary.Client.Game.Events.Merge;

public interface IMergeBoardPositionDataProvider
{
    MergeBoardCoordinate GetCoordinateForPosition(int positionId);

    /// <summary>-1 for a place outside the board.</summary>
    int GetPositionForCoordinate(int x, int y);
}

public sealed class MergeBoardPositionDataProvider(ICellOrderConfigDataProvider cellOrder) : IMergeBoardPositionDataProvider
{
    public MergeBoardCoordinate GetCoordinateForPosition(int positionId)
    {
        if (cellOrder.GetCurrentConfig() is not { } config)
            return MergeBoardCoordinate.InvalidCoordinate;
        for (var i = 0; i < config.TotalCells; i++)
        {
            if (config.Order[i] == positionId)
                return new MergeBoardCoordinate(i % config.Width, i / config.Width);
        }

        ErrorTracking.RecordException("MergeBoardPositionInvalid", $"PositionID {positionId} is not in the list of ids.");
        return MergeBoardCoordinate.InvalidCoordinate;
    }

    public int GetPositionForCoordinate(int x, int y)
    {
        if (cellOrder.GetCurrentConfig() is not { } config)
            return MergeBoardModel.INVALID_POSITION_ID;
        // With Width 5, x 2 and y 1 give index 7. The last check covers a bottom row that is not
        // full: with Height 3 and TotalCells 12, x 3 and y 2 pass both IsInside calls, but index
        // 13 has no cell.
        if (IsInside("x", x, "width", config.Width) && IsInside("y", y, "height", config.Height)
            && x + y * config.Width < config.TotalCells)
            return config.Order[x + y * config.Width];
        return MergeBoardModel.INVALID_POSITION_ID;
    }

    private static bool IsInside(string axis, int value, string extent, int length)
    {
        if (value >= 0 && value < length)
            return true;
        ErrorTracking.RecordException(
            "MergeBoardCoordinateInvalid", $"The {axis} coordinate {value} is out of bounds for the grid of {extent} {length}");
        return false;
    }
}
