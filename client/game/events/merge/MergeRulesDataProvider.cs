namespace Tessary.Client.Game.Events.Merge;

/// <summary>An action in the merge game. "Return" moves a dropped piece back to its old cell.</summary>
public enum MergeGameAction
{
    None,
    Merge,
    Move,
    Swap,
    DeclineOrder,
    SkipTimer,
    Return,
    Generator,
    LuckyDraw,
}

public interface IMergeRulesDataProvider
{
    /// <summary>What happens if the piece at the first position is dropped on the second.</summary>
    MergeGameAction GetActionForMove(int fromPosition, int toPosition);
}

public sealed class MergeRulesDataProvider(
    ICellOrderConfigDataProvider cellOrder, IChainsConfigDataProvider chains, IMergeBoardModelDataProvider board)
    : IMergeRulesDataProvider
{
    public MergeGameAction GetActionForMove(int fromPosition, int toPosition)
    {
        var moved = board.GetCellAtPosition(fromPosition);
        var target = board.GetCellAtPosition(toPosition);
        if (fromPosition == toPosition || toPosition < 1 || toPosition > (cellOrder.GetCurrentConfig()?.TotalCells ?? 0)
            || moved is null)
            return MergeGameAction.Return;
        if (target is null or { IsEmpty: true })
            return MergeGameAction.Move;
        if (chains.IsMergeable(moved.Content, target.Content))
            return MergeGameAction.Merge;
        return moved.Content == target.Content ? MergeGameAction.Return : MergeGameAction.Swap;
    }
}
