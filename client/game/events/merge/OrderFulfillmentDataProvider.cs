using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Merge;

public interface IOrderFulfillmentDataProvider
{
    /// <summary>
    /// Whether the board has a piece for the condition at this index. Pieces that earlier conditions need don't count.
    /// </summary>
    bool IsPartOfOrderFulfilledOnBoard(IReadOnlyList<ChestMergeableCondition> conditions, int index);
}

public sealed class OrderFulfillmentDataProvider(IMergeBoardModelDataProvider board) : IOrderFulfillmentDataProvider
{
    public bool IsPartOfOrderFulfilledOnBoard(IReadOnlyList<ChestMergeableCondition> conditions, int index)
    {
        var wanted = conditions[index].MergeableId;
        var pieces = board.GetCells().Values.Count(cell => wanted.Equals(cell.Content, StringComparison.OrdinalIgnoreCase));
        var before = conditions.Take(index).Count(each => wanted.Equals(each.MergeableId, StringComparison.OrdinalIgnoreCase));
        return before < pieces;
    }
}
