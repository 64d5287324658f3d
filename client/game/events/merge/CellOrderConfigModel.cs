using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Merge;

/// <param name="Order">The ids that the server uses for the board's cells, row by row.</param>
public sealed record CellOrderConfig(IReadOnlyList<int> Order, int Width)
{
    public int TotalCells => Order.Count;

    public int Height => CalculateHeightOfBoard(TotalCells, Width);

    /// <summary>The last row may be shorter than the others.</summary>
    public static int CalculateHeightOfBoard(int totalAmount, int width) => width <= 0 ? 0 : (totalAmount + width - 1) / width;
}

public interface ICellOrderConfigManipulator
{
    void SetConfig(MergeCellOrderComponentVO vo);
}

public interface ICellOrderConfigDataProvider
{
    /// <summary>The layout of the board. If the server has not sent it yet, reports an error and returns null.</summary>
    CellOrderConfig? GetCurrentConfig();
}

public sealed class CellOrderConfigModel : InvalidatableModel, ICellOrderConfigManipulator, ICellOrderConfigDataProvider
{
    private CellOrderConfig? config;

    public void SetConfig(MergeCellOrderComponentVO vo) => config = new CellOrderConfig([.. vo.order ?? []], vo.width);

    public CellOrderConfig? GetCurrentConfig()
    {
        if (config is null)
        {
            ErrorTracking.RecordException(
                "MergeEventCellOrderConfigIsNull",
                "The current config for the merge event is null. Is the FeatureFlag possibly inactive?");
        }

        return config;
    }

    public override void Invalidate() => config = null;
}
