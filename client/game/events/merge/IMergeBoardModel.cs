using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Merge;

public interface IMergeBoardModelDataManipulator
{
    /// <summary>Replaces the whole board.</summary>
    void SetCells(List<MergeEventCellVO>? cells);

    /// <summary>Changes these cells and removes all placeholders.</summary>
    void UpdateCells(List<MergeEventCellVO>? cells);

    /// <summary>Shows at once that a piece will come.</summary>
    void AddPlaceholderCell(int position);

    /// <summary>Shows what the server last said: without placeholders, and with every piece in its place.</summary>
    void Restore();

    void UpdateOrders(List<MergeEventOrderVO>? orders);
}

public interface IMergeBoardModelDataProvider
{
    IReadOnlyDictionary<int, MergeBoardCell> GetCells();

    /// <summary>The lowest position without a cell; -1 on a full board.</summary>
    int GetNextPosition();

    bool HasCompatibleMergeables();

    MergeBoardCell? GetCellAtPosition(int positionId);

    IReadOnlyList<MergeEventOrder> GetOrders();

    /// <summary>The positions of the pieces that the order would take, lowest first.</summary>
    List<int> GetCellsForOrder(string chestId);
}
